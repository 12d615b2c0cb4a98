import * as Application from 'expo-application'
import Constants from 'expo-constants'

let text: Promise<string> | undefined

async function ask() {
  const system = await Constants.getWebViewUserAgentAsync()
  return `DuvizIzoVov/${Application.nativeApplicationVersion}.${Application.nativeBuildVersion} ${system ?? ''}`
}

/** The app's own name, version and build, then the system's user-agent text. */
export function readUserAgent() {
  // The system starts a web view to find out, so it is asked only once.
  text ??= ask().catch(error => {
    text = undefined
    throw error
  })
  return text
}
