import { Dimensions, PixelRatio, Platform } from 'react-native'

test.each([
  ['a length ends on a whole pixel', 390, 3, 166, 86 + 1 / 3],
  ['the thinnest line is seen in the smallest window', 360, 1, 1, 1],
  ['nothing stays nothing', 360, 1, 0, 0],
  ['a little less space between letters may come to none', 360, 1, -0.8, -0],
])('%s', (_, width, ratio, length, expected) => {
  jest.isolateModules(() => {
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 800, scale: ratio, fontScale: 1 })
    jest.spyOn(PixelRatio, 'get').mockReturnValue(ratio)
    expect(require('./pt').pt(length)).toBeCloseTo(expected)
  })
})

test.each([
  ['15', 800],
  ['14', 752], // leaves them out by itself
])("on Android %s the system's buttons are no part of the app's height", (_, height) => {
  jest.isolateModules(() => {
    jest.replaceProperty(Platform, 'OS', 'android')
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 360, height, scale: 3, fontScale: 1 })
    jest.doMock('react-native-safe-area-context', () => ({
      initialWindowMetrics: { frame: { height: 800 }, insets: { bottom: 48 } },
    }))
    expect(require('./pt').WINDOW.height).toBe(752)
  })
})
