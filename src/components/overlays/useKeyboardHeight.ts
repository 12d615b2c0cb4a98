import { useEffect } from 'react'
import { Keyboard, type KeyboardEvent } from 'react-native'
import { useSharedValue, withTiming } from 'react-native-reanimated'

/** How much of the screen the phone's keyboard takes; browsers make room by themselves. */
export function useKeyboardHeight() {
  const height = useSharedValue(0)

  useEffect(() => {
    const follow = ({ endCoordinates, duration }: KeyboardEvent) =>
      height.set(withTiming(endCoordinates.height, { duration: duration || 150 }))
    const drop = ({ duration }: KeyboardEvent) => height.set(withTiming(0, { duration: duration || 150 }))
    // iOS tells before the keyboard moves, Android only afterwards
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', follow),
      Keyboard.addListener('keyboardDidShow', follow),
      Keyboard.addListener('keyboardWillHide', drop),
      Keyboard.addListener('keyboardDidHide', drop),
    ]
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  }, [height])

  return height
}
