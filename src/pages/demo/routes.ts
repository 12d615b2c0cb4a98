import { lazyScreen } from '@/components/screens/lazyScreen'
import type { RouteList } from '@/components/screens/RouteEntry'
import type { DemoRoutes } from '@/types/routes'

export const demoRouteList: RouteList<DemoRoutes> = {
  HomeStack: { component: lazyScreen(() => import('./HomeStack').then(m => m.HomeStack)) },
  OtherStack: { component: lazyScreen(() => import('./OtherStack').then(m => m.OtherStack)) },
  KeyStack: { component: lazyScreen(() => import('./KeyStack').then(m => m.KeyStack)) },
  demo2: { component: lazyScreen(() => import('./Demo2').then(m => m.Demo2)) },
}
