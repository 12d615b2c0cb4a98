import { Placeholder } from '@/components/screens/Placeholder'
import { type RouteList, WITHOUT_HEADER } from '@/components/screens/RouteEntry'
import type { FissionRoutes } from '@/types/routes'

export const fissionRouteList: RouteList<FissionRoutes> = {
  Fission: { component: Placeholder, options: WITHOUT_HEADER },
  Master: { component: Placeholder, options: WITHOUT_HEADER },
  Terms: { component: Placeholder, header: { title: 'Terms' } },
  DiscipleRewardsList: { component: Placeholder, header: { title: 'Reward Details' } },
  MasterRewardsList: { component: Placeholder },
}
