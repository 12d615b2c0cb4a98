import { lazyScreen } from '@/components/screens/lazyScreen'
import { Placeholder } from '@/components/screens/Placeholder'
import { type RouteList, WITHOUT_HEADER } from '@/components/screens/RouteEntry'
import { pageEvents } from '@/core/tracking/pageEvents'
import type { VisualSearchRoutes } from '@/types/routes'

const resultsHeader = {
  title: 'Visual Search',
  left: () => import('./VisualSearchBack').then(m => m.VisualSearchBack),
}

export const visualSearchRoutes: RouteList<VisualSearchRoutes> = {
  Cover: {
    component: Placeholder,
    header: { title: 'Visual Search' },
    events: pageEvents('visualsearch', 'visualsearch_pv', 'bounce_visualsearch'),
  },
  Camera: { component: Placeholder, options: WITHOUT_HEADER },
  CroppingImgs: { component: Placeholder, options: WITHOUT_HEADER },
  VisualSearchListForBio: {
    component: lazyScreen(() => import('@/pages/product/picking/ProductList').then(m => m.ProductList)),
    header: resultsHeader,
  },
  VisualSearchListForKelpaStore: { component: Placeholder, header: resultsHeader },
}
