import { lazyScreen } from '@/components/screens/lazyScreen'
import type { RouteList } from '@/components/screens/RouteEntry'
import { pageEvents } from '@/core/tracking/pageEvents'
import type { EarningsRoutes } from '@/types/routes'

export const earningsRoutes: RouteList<EarningsRoutes> = {
  Earnings: {
    component: lazyScreen(() => import('./MyEarnings').then(m => m.MyEarnings)),
    accountOnly: true,
    header: { title: 'My Earnings', leaveEvent: { eventName: 'back_payment', spmCurr: 'vavorudi.pm.back' } },
    events: pageEvents('pm', 'payment_pv', 'bounce_payment'),
  },
  PendingEarnings: {
    component: lazyScreen(() => import('./OrderEarnings').then(m => m.PendingEarnings)),
    accountOnly: true,
    header: {
      title: 'Pending Earnings',
      leaveEvent: { eventName: 'close_pending_earing', spmCurr: 'vavorudi.pe.close' },
    },
    events: pageEvents('pe', 'pending_earing_pv', 'bounce_pending_earing'),
  },
  ConfirmedEarnings: {
    component: lazyScreen(() => import('./OrderEarnings').then(m => m.ConfirmedEarnings)),
    accountOnly: true,
    header: {
      title: 'Confirmed Earnings',
      leaveEvent: { eventName: 'close_confirmed_earning', spmCurr: 'vavorudi.ce.close' },
    },
    events: pageEvents('ce', 'confirmed_earning_pv', 'bounce_confirmed_earning'),
  },
  FailedEarnings: {
    component: lazyScreen(() => import('./OrderEarnings').then(m => m.FailedEarnings)),
    accountOnly: true,
    header: { title: 'Failed Earnings' },
  },
  BillingDetails: {
    component: lazyScreen(() => import('./BillingDetails').then(m => m.BillingDetails)),
    accountOnly: true,
    header: { title: 'Billing Details' },
  },
}
