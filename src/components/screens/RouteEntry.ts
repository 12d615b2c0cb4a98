import type { StackNavigationOptions } from '@react-navigation/stack'
import type { ComponentType } from 'react'
import type { RouteHeader, TabHeader } from '@/components/header/RouteHeader'
import type { PageEvents } from '@/core/tracking/pageEvents'
import type { RouteName, ScreenProps, TabRoutes } from '@/types/routes'

/** Everything about one screen that the app has to know before the screen's own code is there. */
interface RouteEntry<Name extends RouteName> {
  component: ComponentType<ScreenProps<Name>>
  /** An empty bar with a way back, unless told otherwise; `null` where the screen draws its own. */
  header?: RouteHeader | null
  /** Reported when it is entered and left. */
  events?: PageEvents
  /** Visitors and guests sign in before they use it. */
  accountOnly?: boolean
  /** Goes on with something that was chosen on a screen below; once that was forgotten, it leads back there. */
  continues?: boolean
  /** Screens come from the right, unless told otherwise. An overlay lets the page below show through. */
  transition?: 'fromBelow' | 'overlay'
  /** Stays in sight under the loading layer. */
  showsWhileLoading?: boolean
  /** Whether a swipe leads back, as on most screens. */
  backSwipe?: boolean
  /** Replace all that is said above of its looks. */
  options?: StackNavigationOptions
}

/** The screens of a feature: each name of its group in `types/routes.ts`, and no other. */
export type RouteList<Group> = { [Name in keyof Group & RouteName]: RouteEntry<Name> }

export type AnyRouteEntry = RouteEntry<RouteName>

export interface TabEntry {
  component: ComponentType
  /** `null` where the tab draws its own. */
  header: TabHeader | null
  events?: PageEvents
  accountOnly?: boolean
}

export type TabList = Record<keyof TabRoutes, TabEntry>

export const WITHOUT_HEADER: StackNavigationOptions = { headerShown: false, headerStyle: { height: 0 } }
