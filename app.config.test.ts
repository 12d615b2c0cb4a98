/*
 * Checks the build settings in two ways: by loading `app.config` under chosen environment
 * variables to see whether it throws, and by generating the native projects and searching their
 * files. The loading tests stay inside the test process. The others copy the inputs into a
 * temporary folder and run Expo's prebuild there once, before the first of them reads a file. They
 * share that folder, so it is removed after the last one.
 */
import { execFileSync } from 'node:child_process'
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'

// Loading the real module would hook into Node's `require`, and Jest already has its own way of
// transforming TypeScript.
jest.mock('tsx/cjs', () => ({}))

// The first row does have a certificate, so http alone must be enough to refuse the build.
test.each([
  ['http://updates.test', 'certificate.pem'],
  ['https://updates.test', ''],
])('no build takes its updates from %s with the certificate "%s"', (UPDATES_URL, UPDATES_CERTIFICATE) => {
  // The checks run while the module loads, so the variables must be in place before the require
  // below.
  jest.replaceProperty(process, 'env', { ...process.env, UPDATES_URL, UPDATES_CERTIFICATE })
  expect(() => jest.requireActual('./app.config')).toThrow('UPDATES_URL needs https')
})

test.each([
  ['http://localhost.example.com', false],
  ['http://8.8.8.8', false],
  ['http://[2001:db8::1]', false],
  ['http://api:8080', true],
  ['http://192.168.1.5:4100', true],
])('a build may send tokens unencrypted to %s: %s', (VITE_HOST, isAllowed) => {
  jest.replaceProperty(process, 'env', { ...process.env, VITE_HOST, UPDATES_URL: '' })
  // Each row needs a fresh module registry: after a load that succeeds, the next require would
  // return the cached config without checking again.
  const build = expect(() => jest.isolateModules(() => jest.requireActual('./app.config')))
  if (isAllowed) build.not.toThrow()
  else build.toThrow('VITE_HOST needs https')
})

describe('the projects that phones are built from', () => {
  const project = mkdtempSync(join(tmpdir(), 'project-'))
  const PLIST = 'ios/DuvizIzoVov/Info.plist'
  const MANIFEST = 'android/app/src/main/AndroidManifest.xml'
  const ACTIVITY = 'android/app/src/main/java/app/kelpa/MainActivity.kt'
  const APPLICATION = 'android/app/src/main/java/app/kelpa/MainApplication.kt'

  beforeAll(() => {
    // The names are relative, so the tests must be started in the project's root.
    for (const name of ['package.json', 'app.config.ts', 'settings.ts', 'plugins'])
      cpSync(name, join(project, name), { recursive: true })
    // Links spare a copy of the big folders. The type matters on Windows alone, where junctions
    // need no special rights.
    for (const name of ['src', 'node_modules']) symlinkSync(resolve(name), join(project, name), 'junction')
    const prebuild = [resolve('node_modules/expo/bin/cli'), 'prebuild', '--no-install']
    // A failed prebuild throws here, so no row gets to search a half-made project.
    execFileSync(process.execPath, prebuild, { cwd: project, stdio: 'pipe' })
  }, 180_000)

  // This removes the links themselves and leaves the folders they point to.
  afterAll(() => rmSync(project, { recursive: true }))

  const promises = [
    ['iPhones start what Xcode 27 has built', PLIST, 'EXExpoAppSceneDelegate'],
    ['iPhones show the light look', PLIST, '<key>UIUserInterfaceStyle</key><string>Light</string>'],
    ['iPhones open http pages in web views only', PLIST, '<key>NSAllowsArbitraryLoadsInWebContent</key><true/>'],
    ['iPhones let web pages record a video', PLIST, '<key>NSMicrophoneUsageDescription</key><string>KELPA'],
    ['iPhones open web links', 'ios/DuvizIzoVov/DuvizIzoVov.entitlements', '<string>applinks:app.test</string>'],
    ['Apple learns why the app looks at free space', 'ios/DuvizIzoVov/PrivacyInfo.xcprivacy', 'CategoryDiskSpace'],
    ['Android shows the light look', ACTIVITY, 'MODE_NIGHT_NO'],
    ['Android keeps it beside a web page', 'android/app/src/main/res/values/styles.xml', 'AppCompat.Light.NoActionBar'],
    ['Android gives web pages no camera', 'android/build.gradle', 'request.deny()'],
    ['Android keeps what was typed when its font grows', MANIFEST, '|fontScale|'],
    ['Android keeps a link until the code runs', ACTIVITY, 'setIntent(intent)'],
    ['Android keeps a push until the code runs', ACTIVITY, 'ExpoNotificationLifecycleListener().onNewIntent(intent)'],
    ['Android forgets a link that was followed', ACTIVITY, 'intent = android.content.Intent()'],
    ['Android opens http pages', MANIFEST, 'android:usesCleartextTraffic="true"'],
    ['Android can slant and thicken the typefaces', APPLICATION, 'addCustomFont(this, "Futura", R.font.xml_futura)'],
    ['Android keeps the app upright on large screens', MANIFEST, 'RESTRICTED_RESIZABILITY" android:value="true"'],
    ['Android never mirrors the app', MANIFEST, 'android:supportsRtl="false"'],
    ['Android has the memory to build a release', 'android/gradle.properties', 'MaxMetaspaceSize=1024m'],
    ['Android asks for no album', MANIFEST, 'READ_MEDIA_IMAGES" tools:node="remove"'],
    ['Android opens web links', MANIFEST, '<data android:scheme="https" android:host="app.test"/>'],
    ['Android puts pushes under a name', MANIFEST, 'default_notification_channel_id" android:value="default"'],
  ] as const
  const isMade = (file: string) => process.platform !== 'win32' || !file.startsWith('ios') // Windows makes none for iPhones

  test.each(promises.filter(([, file]) => isMade(file)))('%s', (_, file, content) => {
    // Dropping the white space between tags lets a row name a key and its value in one piece,
    // however the file is indented.
    expect(readFileSync(join(project, file), 'utf8').replace(/>\s+</g, '><')).toContain(content)
  })
})
