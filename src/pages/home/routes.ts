import { Placeholder } from '@/components/Placeholder'
import type { RouteEntry } from '@/components/RouteEntry'

export const bootcampRoutes: RouteEntry[] = [
  { name: 'BootcampList', component: Placeholder },
  { name: 'BootcampDetail', component: Placeholder },
]
