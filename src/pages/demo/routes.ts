import { lazyScreen } from '@/components/lazyScreen'
import { Placeholder } from '@/components/Placeholder'
import type { RouteEntry } from '@/components/RouteEntry'

export const demoRouteList: RouteEntry[] = [
  { name: 'HomeStack', component: lazyScreen(() => import('./HomeStack').then(m => m.HomeStack)) },
  { name: 'OtherStack', component: Placeholder },
  { name: 'KeyStack', component: Placeholder },
  { name: 'demo2', component: Placeholder },
]
