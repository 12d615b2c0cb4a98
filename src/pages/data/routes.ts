import { Placeholder } from '@/components/screens/Placeholder'
import type { RouteList, TabEntry } from '@/components/screens/RouteEntry'
import { pageEvents } from '@/core/tracking/pageEvents'
import type { DataRoutes } from '@/types/routes'

export const dataTab: TabEntry = {
  component: Placeholder,
  header: { title: 'INSIGHTS', display: true },
  events: pageEvents('data', 'data_pv', 'bounce_data'),
}

export const dataRouteList: RouteList<DataRoutes> = {
  MoreProduct: { component: Placeholder, header: { title: 'INSIGHTS', display: true } },
  DataH5: { component: Placeholder },
}
