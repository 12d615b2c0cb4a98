import { lazyScreen } from '@/components/screens/lazyScreen'
import { type RouteList, WITHOUT_HEADER } from '@/components/screens/RouteEntry'
import type { FissionRoutes } from '@/types/routes'

export const fissionRouteList: RouteList<FissionRoutes> = {
  Fission: {
    component: lazyScreen(() => import('./Fission').then(m => m.Fission)),
    accountOnly: true,
    options: WITHOUT_HEADER,
  },
  Master: {
    component: lazyScreen(() => import('./Master').then(m => m.Master)),
    accountOnly: true,
    options: WITHOUT_HEADER,
  },
  Terms: {
    component: lazyScreen(() => import('./Terms').then(m => m.Terms)),
    header: { title: 'Terms' },
  },
  DiscipleRewardsList: {
    component: lazyScreen(() => import('./DiscipleRewardsList').then(m => m.DiscipleRewardsList)),
    accountOnly: true,
    header: { title: 'Reward Details' },
  },
  MasterRewardsList: {
    component: lazyScreen(() => import('./MasterRewardsList').then(m => m.MasterRewardsList)),
  },
}
