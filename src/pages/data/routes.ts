import { lazyScreen } from '@/components/screens/lazyScreen'
import type { RouteList, TabEntry } from '@/components/screens/RouteEntry'
import { pageEvents } from '@/core/tracking/pageEvents'
import type { DataRoutes } from '@/types/routes'

export const dataTab: TabEntry = {
  component: lazyScreen(() => import('./Data').then(m => m.Data)),
  accountOnly: true,
  header: { title: 'INSIGHTS', display: true },
  events: pageEvents('data', 'data_pv', 'bounce_data'),
}

export const dataRouteList: RouteList<DataRoutes> = {
  MoreProduct: {
    component: lazyScreen(() => import('./MoreProduct').then(m => m.MoreProduct)),
    accountOnly: true,
    header: { title: 'INSIGHTS', display: true },
  },
  DataH5: { component: lazyScreen(() => import('./DataH5').then(m => m.DataH5)) },
}
