import { Placeholder } from '@/components/screens/Placeholder'
import { type RouteEntry, WITHOUT_HEADER } from '@/components/screens/RouteEntry'

export const productPagesRoutes: RouteEntry[] = [
  { name: 'ProductDetail', component: Placeholder },
  { name: 'ProductSecond', component: Placeholder, options: WITHOUT_HEADER },
  { name: 'ProductSecondH5', component: Placeholder },
  { name: 'ProductBuyNow', component: Placeholder },
  { name: 'MySaved', component: Placeholder },
  { name: 'KelpaStoreSearchHistory', component: Placeholder },
  { name: 'KelpaStoreProductList', component: Placeholder },
]
