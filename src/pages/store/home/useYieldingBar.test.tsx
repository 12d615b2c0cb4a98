/*
 * Drives the hook through a small component and reads the bar's animated opacity under fake
 * timers.
 */
import { act, render, screen } from '@testing-library/react-native'
import Animated, { getAnimatedStyle } from 'react-native-reanimated'
import { useYieldingBar } from './useYieldingBar'

// A plain effect stands in for focus, so no navigator is needed.
jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.requireActual('react').useEffect }))

let rest: (offset: number) => void = () => {}

function Bar({ isChanging }: { isChanging: boolean }) {
  const { bar, feed } = useYieldingBar({ isOver: true, isChanging })
  if (feed) rest = feed.onRest
  return <Animated.View testID="bar" style={bar} />
}

test('the bar gives way to reading, and comes back on the way up and for another list', () => {
  jest.useFakeTimers()
  const { rerender } = render(<Bar isChanging={false} />)
  const opacityAfter = (offset: number) => {
    act(() => {
      rest(offset)
      // Longer than the 500 ms fade, so opacity is read at its end.
      jest.advanceTimersByTime(600)
    })
    return getAnimatedStyle(screen.getByTestId('bar')).opacity
  }
  // The second 300 changes nothing; 3 follows a bounce to -5, so it counts as going back.
  expect([300, 300, 200, 900, -5, 3, 400].map(opacityAfter)).toEqual([0, 0, 1, 0, 1, 1, 0])

  rerender(<Bar isChanging />)
  // Far shorter than the fade: the bar must return without one.
  act(() => jest.advanceTimersByTime(20))
  expect(getAnimatedStyle(screen.getByTestId('bar')).opacity).toBe(1)
})
