import { lazyScreen } from '@/components/screens/lazyScreen'
import { Placeholder } from '@/components/screens/Placeholder'
import type { RouteList } from '@/components/screens/RouteEntry'
import type { DemoRoutes } from '@/types/routes'

export const demoRouteList: RouteList<DemoRoutes> = {
  HomeStack: { component: lazyScreen(() => import('./HomeStack').then(m => m.HomeStack)) },
  OtherStack: { component: Placeholder },
  KeyStack: { component: Placeholder },
  demo2: { component: Placeholder },
}
