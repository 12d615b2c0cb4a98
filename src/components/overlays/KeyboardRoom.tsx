import { useEffect } from 'react'
import { Keyboard, type KeyboardEvent } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

/** As high as the phone's keyboard is at the moment; browsers make room by themselves. */
export function KeyboardRoom() {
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
      height.set(0)
    }
  }, [height])

  const room = useAnimatedStyle(() => ({ height: height.get() }))
  return <Animated.View style={room} />
}
