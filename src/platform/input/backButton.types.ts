import type { NavigationContainerRef } from '@react-navigation/native'

/** Lets the back button leave screens. */
export type ConnectBackButton = (navigation: NavigationContainerRef<ReactNavigation.RootParamList>) => void

/**
 * Lets the back button close the top layer instead, as long as one is open; `closable` is how many it could close one
 * after another. Returns how to stop.
 */
export type OnBack = (closeTop: () => void, closable: number) => () => void
