import { getFocusedRouteNameFromRoute, type NavigationState } from '@react-navigation/native'

/** The screen at a place of the stack, or the tab that is open there; -1 is the one below that in front. */
export function screenAt(place: 0 | -1, { routes, index }: Pick<NavigationState, 'routes' | 'index'>) {
  const route = routes[index + place]
  return route && (getFocusedRouteNameFromRoute(route) ?? route.name)
}
