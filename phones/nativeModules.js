// What a phone has and Jest lacks.

jest.mock('@react-native-community/netinfo', () => ({
  configure() {},
  addEventListener(listener) {
    listener({ isConnected: true })
    return () => {}
  },
}))

jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'DateTimePicker',
  DateTimePickerAndroid: { open() {} },
}))

jest.mock('expo-audio', () => ({
  createAudioPlayer: () => ({ addListener() {}, play() {}, remove() {} }),
  setAudioModeAsync: async () => {},
}))

jest.mock('react-native/Libraries/Image/NativeImageLoaderIOS', () => ({
  __esModule: true,
  default: { getSize: async () => [320, 240] },
}))
jest.mock('react-native/Libraries/Image/NativeImageLoaderAndroid', () => ({
  __esModule: true,
  default: { getSize: async () => ({ width: 320, height: 240 }) },
}))

jest.mock('react-native-reanimated', () => require('./animationThread').reanimated())
jest.mock('react-native-gesture-handler', () => require('./animationThread').gestureHandler())

require('react-native').UIManager.getViewManagerConfig = () => ({})
require('react-native').NativeModules.Networking.clearCookies = jest.fn()

// React Native's own stand-in notes every call: a screen makes thousands.
performance.now = Date.now

// Jest draws as fast as it can, which would take all of its time.
global.requestAnimationFrame = draw => setTimeout(() => draw(performance.now()), 16)

// A web view draws it.
jest.mock('../src/pages/data/chart/MetricsChart', () => ({ __esModule: true, default: () => null }))
