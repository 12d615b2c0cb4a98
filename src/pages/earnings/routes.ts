import { Placeholder } from '@/components/Placeholder'
import type { RouteEntry } from '@/components/RouteEntry'

export const earningsRoutes: RouteEntry[] = [
  { name: 'Earnings', component: Placeholder },
  { name: 'PendingEarnings', component: Placeholder },
  { name: 'ConfirmedEarnings', component: Placeholder },
  { name: 'FailedEarnings', component: Placeholder },
  { name: 'BillingDetails', component: Placeholder },
]
