import { Placeholder } from '@/components/screens/Placeholder'
import type { RouteList } from '@/components/screens/RouteEntry'
import { pageEvents } from '@/core/tracking/pageEvents'
import type { EarningsRoutes } from '@/types/routes'

export const earningsRoutes: RouteList<EarningsRoutes> = {
  Earnings: {
    component: Placeholder,
    header: { title: 'My Earnings', leaveEvent: { eventName: 'back_payment', spmCurr: 'vavorudi.pm.back' } },
    events: pageEvents('pm', 'payment_pv', 'bounce_payment'),
  },
  PendingEarnings: {
    component: Placeholder,
    header: {
      title: 'Pending Earnings',
      leaveEvent: { eventName: 'close_pending_earing', spmCurr: 'vavorudi.pe.close' },
    },
    events: pageEvents('pe', 'pending_earing_pv', 'bounce_pending_earing'),
  },
  ConfirmedEarnings: {
    component: Placeholder,
    header: {
      title: 'Confirmed Earnings',
      leaveEvent: { eventName: 'close_confirmed_earning', spmCurr: 'vavorudi.ce.close' },
    },
    events: pageEvents('ce', 'confirmed_earning_pv', 'bounce_confirmed_earning'),
  },
  FailedEarnings: { component: Placeholder, header: { title: 'Failed Earnings' } },
  BillingDetails: { component: Placeholder, header: { title: 'Billing Details' } },
}
