import { lazyScreen } from '@/components/screens/lazyScreen'
import type { RouteEntry } from '@/components/screens/RouteEntry'

export const bootcampRoutes: RouteEntry[] = [
  { name: 'BootcampList', component: lazyScreen(() => import('./BootcampList').then(m => m.BootcampList)) },
  { name: 'BootcampDetail', component: lazyScreen(() => import('./BootcampDetail').then(m => m.BootcampDetail)) },
]
