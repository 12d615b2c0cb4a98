import { useEffect, useState } from 'react'
import { Keyboard, Platform } from 'react-native'

/** Whether the phone's keyboard takes its part of the screen; browsers don't tell. */
export function useKeyboardShown() {
  const [isShown, setIsShown] = useState(false)

  useEffect(() => {
    // iOS tells before the keyboard moves, Android only afterwards
    const when = Platform.OS === 'ios' ? 'Will' : 'Did'
    const subscriptions = [
      Keyboard.addListener(`keyboard${when}Show`, () => setIsShown(true)),
      Keyboard.addListener(`keyboard${when}Hide`, () => setIsShown(false)),
    ]
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  }, [])

  return isShown
}
