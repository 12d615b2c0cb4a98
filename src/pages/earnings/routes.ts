import { Placeholder } from '@/components/screens/Placeholder'
import type { RouteEntry } from '@/components/screens/RouteEntry'

export const earningsRoutes: RouteEntry[] = [
  { name: 'Earnings', component: Placeholder },
  { name: 'PendingEarnings', component: Placeholder },
  { name: 'ConfirmedEarnings', component: Placeholder },
  { name: 'FailedEarnings', component: Placeholder },
  { name: 'BillingDetails', component: Placeholder },
]
