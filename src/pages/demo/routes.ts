import { lazyScreen } from '@/components/screens/lazyScreen'
import { Placeholder } from '@/components/screens/Placeholder'
import type { RouteEntry } from '@/components/screens/RouteEntry'

export const demoRouteList: RouteEntry[] = [
  { name: 'HomeStack', component: lazyScreen(() => import('./HomeStack').then(m => m.HomeStack)) },
  { name: 'OtherStack', component: Placeholder },
  { name: 'KeyStack', component: Placeholder },
  { name: 'demo2', component: Placeholder },
]
