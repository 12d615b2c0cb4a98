import { useRoute } from '@react-navigation/native'
import { useLayoutEffect } from 'react'

/** Of each screen. */
const newest = new Map<string, symbol>()

/**
 * Runs `begin` when the screen opens, before it is drawn, and what that gives back when it closes. A screen that still
 * slides away while it was opened again cleans up nothing: both have the same state. `begin` comes from `useCallback`:
 * with every new one the visit begins anew.
 */
export function useVisit(begin: () => (() => void) | undefined) {
  const { name } = useRoute()

  useLayoutEffect(() => {
    const visit = Symbol(name)
    newest.set(name, visit)
    const end = begin()
    return () => {
      if (newest.get(name) === visit) end?.()
    }
  }, [name, begin])
}
