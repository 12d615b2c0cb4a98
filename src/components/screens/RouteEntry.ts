import type { StackNavigationOptions } from '@react-navigation/stack'
import type { ComponentType } from 'react'
import type { RouteName } from '@/types/routes'

/** One screen that a feature adds to the root stack. Options of its own replace all of the stack's defaults. */
export interface RouteEntry {
  name: RouteName
  // biome-ignore lint/suspicious/noExplicitAny: each screen takes the parameters of its own route
  component: ComponentType<any>
  options?: StackNavigationOptions
}

export const WITHOUT_HEADER: StackNavigationOptions = { headerShown: false, headerStyle: { height: 0 } }
