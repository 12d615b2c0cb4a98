import 'tsx/cjs' // lets this file import TypeScript
import type { ExpoConfig } from 'expo/config'
import { chosenSettings } from './settings'
import { androidTypefaces } from './src/platform/typefaces/androidTypefaces'

const values = chosenSettings()

// Android lets all http pages in for the sake of some shops, and would let passwords and tokens out in the same way.
const NEARBY = /^([^.:]+|.+\.local|(10|127|192\.168|172\.(1[6-9]|2\d|3[01]))\.[\d.]+)$/
for (const [name, address] of Object.entries(values)) {
  if (/_(HOST|BASE_URL)$/.test(name) && /^http:/i.test(address) && !NEARBY.test(new URL(address).hostname))
    throw new Error(`${name} needs https, unless the service is in the local network.`)
}

/** Links to this host open the app, and iPhones offer to keep the password, once its association files name the app. */
const linkHost = new URL(values.OAUTH_REDIRECT_URI).host

/** Both stores refuse an upload whose number they have seen. */
const BUILD_NUMBER = process.env.BUILD_NUMBER ?? '1'

const INK = '#1E1F20'

/** Newer code runs in every installed app: nobody may put other code in its place. */
function updates(): ExpoConfig['updates'] {
  const url = values.UPDATES_URL
  const certificate = process.env.UPDATES_CERTIFICATE
  if (!url) return { enabled: false }
  if (!url.startsWith('https://') || !certificate) {
    throw new Error('UPDATES_URL needs https, and UPDATES_CERTIFICATE the certificate that updates are signed with.')
  }
  return { url, codeSigningCertificate: certificate, codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' } }
}

const config: ExpoConfig = {
  name: 'DuvizIzoVov',
  slug: 'kelpa',
  version: '1.8.0',
  scheme: 'duvizizovov',
  orientation: 'portrait',
  platforms: ['ios', 'android', 'web'],
  icon: './src/assets/app/icon.png',
  ios: {
    bundleIdentifier: 'app.kelpa',
    buildNumber: BUILD_NUMBER,
    userInterfaceStyle: 'light',
    associatedDomains: [`applinks:${linkHost}`, `webcredentials:${linkHost}`],
    usesAppleSignIn: true,
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      NSPhotoLibraryUsageDescription: 'KELPA shows your photos and videos so that you can post them.',
      NSPhotoLibraryAddUsageDescription: 'KELPA saves your share cards to your photos.',
      NSCameraUsageDescription: 'KELPA takes photos to find products that look like them.',
      NSMicrophoneUsageDescription: 'KELPA records the sound when a web page lets you take a video.',
      NSUserTrackingUsageDescription: 'This shows us which of our ads bring creators to KELPA.',
      // Some shops have plain http pages; what the app itself asks for stays encrypted.
      NSAppTransportSecurity: { NSAllowsLocalNetworking: true, NSAllowsArbitraryLoadsInWebContent: true },
    },
    // Apple refuses apps that don't say why they look at the free space, and `expo-file-system` doesn't say it for them.
    privacyManifests: {
      NSPrivacyAccessedAPITypes: [
        {
          NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryDiskSpace',
          NSPrivacyAccessedAPITypeReasons: ['E174.1'],
        },
      ],
    },
  },
  android: {
    package: 'app.kelpa',
    versionCode: Number(BUILD_NUMBER),
    adaptiveIcon: {
      backgroundColor: INK,
      foregroundImage: './src/assets/app/adaptiveIcon.png',
      monochromeImage: './src/assets/app/monochromeIcon.png',
    },
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'https', host: linkHost }],
      },
    ],
    permissions: ['android.permission.CAMERA', 'com.google.android.gms.permission.AD_ID'],
    // What packages ask for and the app never uses.
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.READ_PHONE_STATE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.RECEIVE_BOOT_COMPLETED',
      'android.permission.ACCESS_WIFI_STATE',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VIDEO',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
    ],
  },
  web: { bundler: 'metro', output: 'single', name: 'KELPA' },
  updates: updates(),
  runtimeVersion: { policy: 'appVersion' },
  plugins: [
    // An app of Xcode 27 starts only with scenes. Android can't allow http pages to web views alone.
    ['expo-build-properties', { ios: { enableSceneSupport: true }, android: { usesCleartextTraffic: true } }],
    './plugins/withAndroidLaunch',
    './plugins/withGradleMemory',
    './plugins/withPrivateCamera',
    ['expo-splash-screen', { image: './src/assets/app/splash.png', imageWidth: 160, backgroundColor: '#FFFFFF' }],
    ['expo-font', { android: { fonts: androidTypefaces } }],
    ['expo-notifications', { icon: './src/assets/app/monochromeIcon.png', color: INK, defaultChannel: 'default' }],
    'expo-image-picker',
    ['expo-media-library', { granularPermissions: [] }],
    'expo-tracking-transparency',
    ['react-native-share', { ios: ['instagram'], android: ['com.instagram.android'] }],
    'expo-camera',
    ['expo-audio', { enableBackgroundPlayback: false }],
    'expo-apple-authentication',
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-sqlite',
  ],
  extra: { settings: values },
}

export default config
