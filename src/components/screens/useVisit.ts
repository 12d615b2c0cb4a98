import { useNavigation, useRoute } from '@react-navigation/native'
import { type EffectCallback, useCallback, useLayoutEffect, useSyncExternalStore } from 'react'

/** The key of each screen as it was opened last. */
const newest = new Map<string, string>()

/**
 * Runs `begin` when the screen opens, before it is drawn, and what that gives back when it closes. A tab opens and closes
 * with each switch. A screen that still slides away while it was opened again cleans up nothing: both have the same
 * state. `begin` comes from `useCallback`: with every new one the visit begins anew.
 */
export function useVisit(begin: EffectCallback) {
  const { name, key } = useRoute()
  const navigation = useNavigation()
  // Not `useNavigationState`: React doesn't take its value for a change, and may leave out the effect below.
  const place = useSyncExternalStore(
    useCallback(changed => navigation.addListener('state', changed), [navigation]),
    () => {
      const { type, routes, index } = navigation.getState() ?? {}
      const isClosed = type === 'tab' && routes?.[index ?? 0]?.key !== key
      return isClosed ? undefined : `${type}/${name}` // a tab and a screen may have the same name
    },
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
