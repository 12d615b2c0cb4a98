import type { RouteList, TabList } from '@/components/screens/RouteEntry'
import { authRoutes, profileRoutes } from '@/pages/account/routes'
import { bioRouteList, bioTab } from '@/pages/bio/routes'
import { dataRouteList, dataTab } from '@/pages/data/routes'
import { demoRouteList } from '@/pages/demo/routes'
import { earningsRoutes } from '@/pages/earnings/routes'
import { fissionRouteList } from '@/pages/fission/routes'
import { bootcampRoutes, homeTab } from '@/pages/home/routes'
import { retailerRouteList, retailersTab } from '@/pages/retailers/routes'
import { productPagesRoutes, productTab } from '@/pages/store/routes'
import { visualSearchRoutes } from '@/pages/visualsearch/routes'
import type { Routes } from '@/types/routes'
import { LaunchScreen } from './LaunchScreen'

export const tabs: TabList = {
  Home: homeTab,
  BIO: bioTab,
  Data: dataTab,
  Product: productTab,
  Retailers: retailersTab,
}

/** Every screen above the tabs. */
export const routes: RouteList<Omit<Routes, 'TabNavigation'>> = {
  LaunchScreen: { component: LaunchScreen },
  ...bioRouteList,
  ...profileRoutes,
  ...earningsRoutes,
  ...retailerRouteList,
  ...authRoutes,
  ...productPagesRoutes,
  ...visualSearchRoutes,
  ...bootcampRoutes,
  ...fissionRouteList,
  ...dataRouteList,
  ...demoRouteList,
}
