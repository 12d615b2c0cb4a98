import { Placeholder } from '@/components/Placeholder'
import type { RouteEntry } from '@/components/RouteEntry'

export const dataRouteList: RouteEntry[] = [
  { name: 'MoreProduct', component: Placeholder },
  { name: 'DataH5', component: Placeholder },
]
