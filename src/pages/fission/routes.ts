import { Placeholder } from '@/components/screens/Placeholder'
import { type RouteEntry, WITHOUT_HEADER } from '@/components/screens/RouteEntry'

export const fissionRouteList: RouteEntry[] = [
  { name: 'Fission', component: Placeholder, options: WITHOUT_HEADER },
  { name: 'Master', component: Placeholder, options: WITHOUT_HEADER },
  { name: 'Terms', component: Placeholder },
  { name: 'DiscipleRewardsList', component: Placeholder },
  { name: 'MasterRewardsList', component: Placeholder },
]
