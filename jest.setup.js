// React notes the callers of every element; Jest would have a hundred for each.
Error.stackTraceLimit = 10

// What has no native side in unit tests.
jest.mock('expo-crypto', () => ({
  getRandomValues: values => require('node:crypto').webcrypto.getRandomValues(values),
}))
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'))
require('react-native-gesture-handler/jestSetup')
jest.mock('./src/platform/storage/keyValueStore', () => require('./src/platform/storage/keyValueStore.fake'))
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))
jest.mock('react-native-share', () => ({ __esModule: true, default: {} }))
jest.mock('expo-media-library', () => ({}))
// Without an address for crash reports, the app never runs its code either.
jest.mock('@sentry/react-native', () => ({}))

// Outside of a build, settings come from the environment.
process.env = { ...require('./settings').settings, ...process.env }
jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: () => {},
  getLastNotificationResponse: () => null,
  setNotificationHandler: () => {},
}))
