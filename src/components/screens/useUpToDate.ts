import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { onReturn } from '@/platform/system/onReturn'

/** Whoever has only answered a message finds the screen as she left it. */
const LONG = 10 * 60_000

/**
 * Runs `load`, which comes from `useCallback`, whenever the screen comes to the front, and when the app does so with it
 * after a long time.
 */
export function useUpToDate(load: () => void) {
  useFocusEffect(
    useCallback(() => {
      load()
      return onReturn(leftAt => {
        if (Date.now() - leftAt >= LONG) load()
      })
    }, [load]),
  )
}
