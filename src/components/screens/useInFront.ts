import { NavigationContext } from '@react-navigation/native'
import { useCallback, useContext, useSyncExternalStore } from 'react'

/** Whether no other screen covers the one that holds this piece; true outside of screens. */
export function useInFront() {
  const navigation = useContext(NavigationContext)
  const subscribe = useCallback(
    (callback: () => void) => {
      const stops = [navigation?.addListener('focus', callback), navigation?.addListener('blur', callback)]
      return () => {
        for (const stop of stops) stop?.()
      }
    },
    [navigation],
  )
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true)
}
