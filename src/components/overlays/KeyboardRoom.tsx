import { useEffect, useRef } from 'react'
import { Keyboard, type KeyboardEvent, Platform, type View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

interface KeyboardRoomProps {
  /** Belongs to something that comes up without putting the keyboard away. */
  besideKeyboard?: boolean
}

/** As high as the phone's keyboard reaches over the place where it stands; browsers make room by themselves. */
export function KeyboardRoom({ besideKeyboard = false }: KeyboardRoomProps) {
  const place = useRef<View>(null)
  const height = useSharedValue(0)

  useEffect(() => {
    const grow = (goal: number, { duration }: Partial<KeyboardEvent>) =>
      height.set(withTiming(goal, { duration: duration || 150 }))
    const follow = (event: Pick<KeyboardEvent, 'endCoordinates'>) =>
      place.current?.measureInWindow((_x, top, _width, room) => {
        const keyboard = event.endCoordinates
        grow(keyboard.height > 0 ? Math.max(0, top + room - keyboard.screenY) : 0, event)
      })
    const drop = (event: KeyboardEvent) => grow(0, event)
    const endCoordinates = besideKeyboard && Keyboard.isVisible() && Keyboard.metrics()
    if (endCoordinates) follow({ endCoordinates })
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
  }, [height, besideKeyboard])

  const size = useAnimatedStyle(() => ({ height: height.get() }))
  return <Animated.View ref={place} style={size} />
}

/** Below what scrolls with `automaticallyAdjustKeyboardInsets`: iOS moves the field in use above the keyboard by itself. */
export const RoomBelowScroll = () => Platform.OS === 'android' && <KeyboardRoom />
