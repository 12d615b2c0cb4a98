/*
 * Registers the store's tab and the pages reached from it, with their headers and page events.
 * Screens and header parts are given as functions around dynamic imports, so a module is fetched
 * when its function is called rather than along with this table. Each loader picks one named
 * export, because a dynamic import resolves to the whole module.
 */
import { lazyScreen } from '@/components/screens/lazyScreen'
import type { RouteList, TabEntry } from '@/components/screens/RouteEntry'
import { pageEvents } from '@/core/tracking/pageEvents'
import type { StoreRoutes } from '@/types/routes'
import { loadProductDetail } from './detail/loadProductDetail'

export const productTab: TabEntry = {
  component: lazyScreen(() => import('./home/KelpaStore').then(m => m.KelpaStore)),
  header: {
    title: 'KELPA STORE',
    display: true,
    // A header part is a bare loader, while screens are wrapped in lazyScreen.
    right: () => import('./StoreButtons').then(m => m.StoreButtons),
  },
  events: pageEvents('products_home', 'products_home_pv', 'bounce_products'),
}

/**
 * The keys are the names that navigation uses, such as ProductSecond and ProductSecondH5 in
 * Floors, so renaming one means changing its callers. ProductDetail shares its loader with the
 * early fetch in KelpaStore, and both therefore lead to the same module.
 */
export const productPagesRoutes: RouteList<StoreRoutes> = {
  ProductDetail: { component: lazyScreen(loadProductDetail), header: null },
  ProductSecond: {
    component: lazyScreen(() => import('./activity/ProductSecond').then(m => m.ProductSecond)),
    header: {
      left: () => import('./activity/LeaveActivity').then(m => m.LeaveActivity),
      // Both activity pages take the same title component.
      middle: () => import('./titles').then(m => m.ActivityTitle),
    },
    events: pageEvents('activity_list', 'activity_list_pv', 'bounce_products'),
  },
  ProductSecondH5: {
    component: lazyScreen(() => import('./activity/ProductSecondH5').then(m => m.ProductSecondH5)),
    header: { middle: () => import('./titles').then(m => m.ActivityTitle) },
  },
  ProductBuyNow: {
    // The page of a product holds the shop, too: nothing but a bare link leads here.
    component: lazyScreen(() => import('./detail/NoProduct').then(m => m.NoProduct)),
    header: {
      leave: 'close',
      middle: () => import('./titles').then(m => m.ShopName),
      right: () => import('@/components/header/RefreshButton').then(m => m.RefreshButton),
    },
  },
  MySaved: {
    component: lazyScreen(() => import('./saved/MySaved').then(m => m.MySaved)),
    accountOnly: true,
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
