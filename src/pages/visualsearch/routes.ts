/*
 * Describes the screens of the visual search: how each one is loaded, which header it has and, for
 * the cover, which page events it is tracked with. Screens are given as import functions, so a
 * screen's module isn't loaded until its function is called.
 */
import { lazyScreen } from '@/components/screens/lazyScreen'
import { type RouteList, WITHOUT_HEADER } from '@/components/screens/RouteEntry'
import { pageEvents } from '@/core/tracking/pageEvents'
import type { VisualSearchRoutes } from '@/types/routes'

/**
 * Shared by both lists of results, so a change here shows on either.
 */
const resultsHeader = {
  title: 'Visual Search',
  // Gives a promise of the component, not the component itself; `then` picks the named export out
  // of the module.
  left: () => import('./VisualSearchBack').then(m => m.VisualSearchBack),
}

export const visualSearchRoutes: RouteList<VisualSearchRoutes> = {
  Cover: {
    component: lazyScreen(() => import('./Cover').then(m => m.Cover)),
    header: { title: 'Visual Search' },
    events: pageEvents('visualsearch', 'visualsearch_pv', 'bounce_visualsearch'),
  },
  Camera: {
    component: lazyScreen(() => import('./camera/CCamera').then(m => m.CCamera)),
    options: WITHOUT_HEADER,
  },
  CroppingImgs: {
    component: lazyScreen(() => import('./CroppingImgs').then(m => m.CroppingImgs)),
    // A finger at the edge pulls at the crop box.
    options: { ...WITHOUT_HEADER, gestureEnabled: false },
  },
  VisualSearchListForBio: {
    component: lazyScreen(() => import('@/pages/product/picking/ProductList').then(m => m.ProductList)),
    continues: true,
    header: resultsHeader,
  },
  VisualSearchListForKelpaStore: {
    component: lazyScreen(() => import('./VisualSearchList').then(m => m.VisualSearchList)),
    continues: true,
    header: resultsHeader,
  },
}
