import { lazyScreen } from '@/components/screens/lazyScreen'
import type { RouteList, TabEntry } from '@/components/screens/RouteEntry'
import { pageEvents } from '@/core/tracking/pageEvents'
import type { BootcampRoutes } from '@/types/routes'
import { Home } from './Home'

export const homeTab: TabEntry = {
  component: Home,
  header: null,
  events: pageEvents('homepage', undefined, 'bounce_homepage'), // it reports its page views itself
}

export const bootcampRoutes: RouteList<BootcampRoutes> = {
  BootcampList: {
    component: lazyScreen(() => import('./BootcampList').then(m => m.BootcampList)),
    header: { title: 'KELPA Bootcamp' },
    events: pageEvents('kelpabootcamp', 'bclist_pv'),
  },
  BootcampDetail: {
    component: lazyScreen(() => import('./BootcampDetail').then(m => m.BootcampDetail)),
    header: { title: 'KELPA Bootcamp' },
    events: {
      ...pageEvents('kelpabootcamp.bcdetail', 'bcdetail_pv', 'bounce_bcdetail'),
      stayData: (lesson: BootcampRoutes['BootcampDetail']) => ({ bootcamp_id: lesson?.id }),
    },
  },
}
