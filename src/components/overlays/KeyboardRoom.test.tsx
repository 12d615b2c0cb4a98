import { act, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, View } from 'react-native'
import { getAnimatedStyle } from 'react-native-reanimated'
import { KeyboardRoom } from './KeyboardRoom'

const come = (screenY: number, height: number) =>
  DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenX: 0, screenY, width: 360, height } })

beforeEach(() => {
  jest.useFakeTimers()
  render(<View />)
  const { measureInWindow }: View = screen.UNSAFE_getByType(View).instance // of all views
  jest.mocked(measureInWindow).mockImplementation(tell => tell(0, 700, 360, 20))
})

const room = () => getAnimatedStyle(screen.root as never)

test.each([
  ['from 500 covers', 500, 252, 220],
  ['below it leaves', 740, 60, 0],
  ['that floats leaves', 0, 0, 0],
])('a place that ends at 720: a keyboard %s it', (_, screenY, height, covered) => {
  render(<KeyboardRoom />)
  act(() => {
    come(screenY, height)
    jest.advanceTimersByTime(300)
  })
  expect(room()).toEqual({ height: covered })
})

test('a toast makes room for a keyboard that was up before it', () => {
  come(500, 252)
  render(<KeyboardRoom besideKeyboard />)
  act(() => jest.advanceTimersByTime(300))
  expect(room()).toEqual({ height: 220 })
})
