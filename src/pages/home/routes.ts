import { lazyScreen } from '@/components/lazyScreen'
import type { RouteEntry } from '@/components/RouteEntry'

export const bootcampRoutes: RouteEntry[] = [
  { name: 'BootcampList', component: lazyScreen(() => import('./BootcampList').then(m => m.BootcampList)) },
  { name: 'BootcampDetail', component: lazyScreen(() => import('./BootcampDetail').then(m => m.BootcampDetail)) },
]
