import { Placeholder } from '@/components/screens/Placeholder'
import type { RouteEntry } from '@/components/screens/RouteEntry'

export const dataRouteList: RouteEntry[] = [
  { name: 'MoreProduct', component: Placeholder },
  { name: 'DataH5', component: Placeholder },
]
