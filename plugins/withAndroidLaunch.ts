import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withAndroidStyles,
  withMainActivity,
} from 'expo/config-plugins'

const BEFORE_START = `
    // The app has its light look alone, and the system's dialogs and bars have to fit it.
    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO)
    // Who comes back to the app has followed the link or push that had opened it.
    val comesBack = savedInstanceState != null ||
      intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (comesBack) intent = android.content.Intent()
    // Code that has outlived its last activity doesn't ask again which link has opened the app.
    if (reactHost.currentReactContext != null) reactHost.onNewIntent(intent)`

const NEW_LINK = `
  // A link or push may come before the code runs. It asks for the activity's link later, but a push would be dropped.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    if (reactHost.currentReactContext == null) {
      expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener().onNewIntent(intent)
    }
    super.onNewIntent(intent)
  }`

/** Android 16 turns apps on large screens all the same, unless they have this. */
const KEEP_UPRIGHT = {
  $: { 'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY', 'android:value': 'true' },
}

/**
 * What may change under the open app. For anything else, Android would begin anew at Home, without what was typed. The
 * last one changes when a Bluetooth keyboard or camera remote connects.
 */
const BEARABLE = ['fontScale', 'fontWeightAdjustment', 'locale', 'layoutDirection', 'navigation']

/** Has Android open the app in its light look, upright, from left to right, and follow each link or push once. */
const withAndroidLaunch: ConfigPlugin = config => {
  const withLinks = withMainActivity(config, activity => {
    const add = (tag: string, newSrc: string, anchor: RegExp, offset: number) => {
      const src = activity.modResults.contents
      const merged = CodeGenerator.mergeContents({ tag, src, newSrc, anchor, offset, comment: '//' })
      activity.modResults.contents = merged.contents
    }
    add('before-start', BEFORE_START, /super\.onCreate\(/, 0)
    add('new-link', NEW_LINK, /^class MainActivity/, 1)
    return activity
  })
  // A web view loads the theme's colours anew, by the system's look: the theme must not have a dark one.
  const withLightTheme = withAndroidStyles(withLinks, styles => {
    const theme = styles.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme')
    if (theme) theme.$.parent = 'Theme.AppCompat.Light.NoActionBar'
    return styles
  })
  return withAndroidManifest(withLightTheme, manifest => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults)
    // The second keeps packages that can be mirrored from stopping the build.
    Object.assign(application.$, { 'android:supportsRtl': 'false', 'tools:replace': 'android:supportsRtl' })
    Object.assign(application, { property: [KEEP_UPRIGHT] })
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults).$
    const known = activity['android:configChanges']?.split('|') ?? []
    activity['android:configChanges'] = [...new Set([...known, ...BEARABLE])].join('|')
    return manifest
  })
}

export default withAndroidLaunch
