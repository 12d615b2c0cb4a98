import { CodeGenerator, type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins'

// Gradle does it with each build, since every `npm install` brings the package's own text back.
const REFUSE = `
// Once the app may use the camera, its web views would give it to every page, unasked; they have no setting for that.
def pageRequests = project(':react-native-webview').file('src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java')
def request = 'public void onPermissionRequest(final PermissionRequest request) {'
def refused = request + ' if (true) { request.deny(); return; }'
if (!pageRequests.text.contains(request)) throw new GradleException("Web pages could use the camera: see plugins/withPrivateCamera.ts")
if (!pageRequests.text.contains(refused)) pageRequests.text = pageRequests.text.replace(request, refused)`

/** Keeps web pages in the app from the camera on Android. */
const withPrivateCamera: ConfigPlugin = config =>
  withProjectBuildGradle(config, gradle => {
    const src = gradle.modResults.contents
    const anchor = /apply plugin: "com\.facebook\.react\.rootproject"/
    const merged = CodeGenerator.mergeContents({
      tag: 'private-camera',
      src,
      newSrc: REFUSE,
      anchor,
      offset: 1,
      comment: '//',
    })
    gradle.modResults.contents = merged.contents
    return gradle
  })

export default withPrivateCamera
