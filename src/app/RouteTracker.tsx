import { getFocusedRouteNameFromRoute, type NavigationState } from '@react-navigation/native'
import { useLayoutEffect, useRef } from 'react'
import { useAppDispatch } from '@/store/rootStore'
import { trackRouteChange } from './trackRouteChange'

/** Reports a change of page before the pages themselves notice it: what they report then belongs to the new one. */
export function RouteTracker({ state }: { state: NavigationState }) {
  const dispatch = useAppDispatch()
  const shown = useRef<ReturnType<typeof pageIn>>(undefined)

  useLayoutEffect(() => {
    const left = shown.current
    const entered = pageIn(state)
    shown.current = entered
    if (left) dispatch(trackRouteChange(left.name, entered.name, left.params))
  }, [state, dispatch])

  return null
}

function pageIn({ routes, index }: NavigationState) {
  const { name = '', params } = routes[index] ?? {}
  const tab = routes[index] && getFocusedRouteNameFromRoute(routes[index])
  return { name: name === 'TabNavigation' ? (tab ?? 'Home') : name, params }
}
