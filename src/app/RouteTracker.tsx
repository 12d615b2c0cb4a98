import { getFocusedRouteNameFromRoute, type NavigationState } from '@react-navigation/native'
import { useLayoutEffect, useRef } from 'react'
import { useAppDispatch } from '@/store/rootStore'
import { setCurrentRouter, setPrevRoute } from '@/store/router'
import { trackRouteChange } from './trackRouteChange'

/** Notes a change of page before the pages themselves notice it: what they do then belongs to the new one. */
export function RouteTracker({ state }: { state: NavigationState }) {
  const dispatch = useAppDispatch()
  const shown = useRef<ReturnType<typeof pageIn>>(undefined)

  useLayoutEffect(() => {
    const left = shown.current
    const entered = pageIn(state)
    shown.current = entered
    if (left) dispatch(setPrevRoute(left.name))
    dispatch(setCurrentRouter(entered.name))
    if (left) dispatch(trackRouteChange(left.name, entered.name, left.params))
  }, [state, dispatch])

  return null
}

function pageIn({ routes, index }: NavigationState) {
  const { name = '', params } = routes[index] ?? {}
  const tab = routes[index] && getFocusedRouteNameFromRoute(routes[index])
  return { name: name === 'TabNavigation' ? (tab ?? 'Home') : name, params }
}
