import { lazyScreen } from '@/components/screens/lazyScreen'
import type { RouteList, TabEntry } from '@/components/screens/RouteEntry'
import { pageEvents } from '@/core/tracking/pageEvents'
import type { RetailerRoutes, ScreenProps } from '@/types/routes'

const closeEvent = { eventName: 'close_retailer_detailer', spmCurr: 'vavorudi.retailer_det.close' }
const floors = () => import('./floors/FloorRetailers').then(m => m.FloorRetailers)
const list = () => import('./list/Retailers').then(m => m.Retailers)
const searchField = () => import('@/components/header/SearchField').then(m => m.SearchField)

export const retailersTab: TabEntry = {
  component: lazyScreen(floors),
  header: {
    left: () => import('./tabHeader').then(m => m.AllRetailers),
    middle: () => import('./tabHeader').then(m => m.RetailerSearch),
    right: null,
  },
  events: pageEvents('retailer', 'retailer_pv', 'bounce_retailer'),
}

export const retailerRouteList: RouteList<RetailerRoutes> = {
  Retailers: {
    component: lazyScreen<ScreenProps<'Retailers'>>(list),
    header: {
      leaveEvent: { eventName: 'retailer_back', spmCurr: 'vavorudi.retailer.back_btn' },
      middle: searchField,
      right: null,
    },
    events: retailersTab.events,
  },
  FloorRetailers: { component: lazyScreen(floors) },
  PaymentDetail: {
    component: lazyScreen(() => import('./terms/PaymentDetail').then(m => m.PaymentDetail)),
    header: { title: 'PAYOUT DETAILS', leave: 'close', leaveEvent: closeEvent },
  },
  RetailersDetail: {
    component: lazyScreen(() => import('./shop/RetailersDetail').then(m => m.RetailersDetail)),
    header: {
      leave: 'close',
      leaveEvent: closeEvent,
      middle: () => import('./RetailerName').then(m => m.RetailerName),
      right: () => import('@/components/header/RefreshButton').then(m => m.RefreshButton),
    },
    events: pageEvents('retailer_det', 'retailer_detail_pv', 'bounce_retailer_detailer'),
    transition: 'fromBelow',
    backSwipe: false,
  },
  RetailersSearch: {
    component: lazyScreen(() => import('./search/RetailersSearch').then(m => m.RetailersSearch)),
    header: { middle: searchField, right: null },
  },
  Retailers2: { component: lazyScreen<ScreenProps<'Retailers2'>>(list) },
  RetailersLandingPic: {
    component: lazyScreen(() => import('./floors/RetailersLandingPic').then(m => m.RetailersLandingPic)),
    header: null,
  },
}
