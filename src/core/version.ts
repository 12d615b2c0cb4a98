import Constants from 'expo-constants'

/** Of this build of the app, as its store shows it. */
export const VERSION = Constants.expoConfig?.version ?? ''
