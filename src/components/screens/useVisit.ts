import { useNavigationState, useRoute } from '@react-navigation/native'
import { type EffectCallback, useLayoutEffect } from 'react'

/** The key of each screen as it was opened last. */
const newest = new Map<string, string>()

/**
 * Runs `begin` when the screen opens, before it is drawn, and what that gives back when it closes. A tab opens and closes
 * with each switch. A screen that still slides away while it was opened again cleans up nothing: both have the same
 * state. `begin` comes from `useCallback`: with every new one the visit begins anew.
 */
export function useVisit(begin: EffectCallback) {
  const { name, key } = useRoute()
  // a tab and a screen may have the same name
  const place = useNavigationState(({ type, routes, index }) =>
    type === 'tab' && routes[index]?.key !== key ? undefined : `${type}/${name}`,
  )

  useLayoutEffect(() => {
    if (!place) return
    newest.set(place, key)
    const end = begin()
    return () => {
      if (newest.get(place) === key) end?.()
    }
  }, [place, key, begin])
}
