import { lazyScreen } from '@/components/screens/lazyScreen'
import { Placeholder } from '@/components/screens/Placeholder'
import { type RouteList, type TabEntry, WITHOUT_HEADER } from '@/components/screens/RouteEntry'
import { pageEvents } from '@/core/tracking/pageEvents'
import type { StoreRoutes } from '@/types/routes'

export const productTab: TabEntry = {
  component: lazyScreen(() => import('./home/KelpaStore').then(m => m.KelpaStore)),
  header: {
    title: 'KELPA STORE',
    display: true,
    right: () => import('./StoreButtons').then(m => m.StoreButtons),
  },
  events: pageEvents('products_home', 'products_home_pv', 'bounce_products'),
}

export const productPagesRoutes: RouteList<StoreRoutes> = {
  ProductDetail: { component: Placeholder, header: null },
  ProductSecond: {
    component: Placeholder,
    events: pageEvents('activity_list', 'activity_list_pv', 'bounce_products'),
    options: WITHOUT_HEADER,
  },
  ProductSecondH5: {
    component: Placeholder,
    header: { middle: () => import('./titles').then(m => m.ActivityTitle) },
  },
  ProductBuyNow: {
    component: Placeholder,
    header: {
      leave: 'close',
      middle: () => import('./titles').then(m => m.ShopName),
      right: () => import('@/components/header/RefreshButton').then(m => m.RefreshButton),
    },
  },
  MySaved: {
    component: lazyScreen(() => import('./saved/MySaved').then(m => m.MySaved)),
    header: { middle: () => import('./titles').then(m => m.SavedCount) },
  },
  KelpaStoreSearchHistory: {
    component: lazyScreen(() => import('./search/SearchHistory').then(m => m.SearchHistory)),
    header: { title: 'KELPA STORE', display: true },
  },
  KelpaStoreProductList: {
    component: lazyScreen(() => import('./search/StoreResults').then(m => m.StoreResults)),
    header: { title: 'KELPA STORE', display: true },
  },
}
