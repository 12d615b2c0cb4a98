import { act, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, View } from 'react-native'
import { getAnimatedStyle } from 'react-native-reanimated'
import { KeyboardRoom } from './KeyboardRoom'

test.each([
  ['from 500 covers', 500, 252, 220],
  ['below it leaves', 740, 60, 0],
  ['that floats leaves', 0, 0, 0],
])('a place that ends at 720: a keyboard %s it', (_, screenY, height, room) => {
  jest.useFakeTimers()
  render(<KeyboardRoom />)
  const place: View = screen.UNSAFE_getByType(View).instance
  jest.spyOn(place, 'measureInWindow').mockImplementation(tell => tell(0, 700, 360, 20))
  act(() => {
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenX: 0, screenY, width: 360, height } })
    jest.advanceTimersByTime(300)
  })
  expect(getAnimatedStyle(screen.root as never)).toEqual({ height: room })
})
