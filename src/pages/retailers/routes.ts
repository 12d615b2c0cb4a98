import { Placeholder } from '@/components/screens/Placeholder'
import { type RouteEntry, WITHOUT_HEADER } from '@/components/screens/RouteEntry'

export const retailerRouteList: RouteEntry[] = [
  { name: 'PaymentDetail', component: Placeholder },
  { name: 'RetailersDetail', component: Placeholder },
  { name: 'RetailersSearch', component: Placeholder },
  { name: 'Retailers2', component: Placeholder },
  { name: 'RetailersLandingPic', component: Placeholder, options: WITHOUT_HEADER },
]
