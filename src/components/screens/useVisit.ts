import { useNavigation, useRoute } from '@react-navigation/native'
import { type EffectCallback, useCallback, useLayoutEffect, useSyncExternalStore } from 'react'

interface Visit {
  hasClosed: () => boolean
  end: () => void
}

const visits = new Set<Visit>()

/**
 * Runs `begin` when the screen opens, before it is drawn, and what that gives back when it closes. A tab opens and closes
 * with each switch. The visit of a screen that still slides away ends before the next one begins, whose state it would
 * clean up otherwise. `begin` comes from `useCallback`: with every new one the visit begins anew.
 */
export function useVisit(begin: EffectCallback) {
  const { key } = useRoute()
  const navigation = useNavigation()

  const hasClosed = useCallback(() => {
    const { type, routes = [], index = 0 } = navigation.getState() ?? {}
    return type === 'tab' ? routes[index]?.key !== key : !routes.some(route => route.key === key)
  }, [navigation, key])
  // Not `useNavigationState`: React doesn't take its value for a change, and may leave out the effect below.
  const isOtherTab = useSyncExternalStore(
    useCallback(changed => navigation.addListener('state', changed), [navigation]),
    () => navigation.getState()?.type === 'tab' && hasClosed(),
  )

  useLayoutEffect(() => {
    if (isOtherTab) return
    for (const visit of visits) if (visit.hasClosed()) visit.end()

    const cleanUp = begin()
    const visit = {
      hasClosed,
      end() {
        if (visits.delete(visit)) cleanUp?.()
      },
    }
    visits.add(visit)
    return visit.end
  }, [isOtherTab, hasClosed, begin])
}
