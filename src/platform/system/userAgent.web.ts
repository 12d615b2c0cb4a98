import Constants from 'expo-constants'

/** The app's own name, version and build, then the browser's user-agent text. */
export const readUserAgent = async () => `DuvizIzoVov/${Constants.expoConfig?.version}.0 ${navigator.userAgent}`
