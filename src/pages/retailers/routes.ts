import { Placeholder } from '@/components/screens/Placeholder'
import { type RouteList, type TabEntry, WITHOUT_HEADER } from '@/components/screens/RouteEntry'
import { pageEvents } from '@/core/tracking/pageEvents'
import type { RetailerRoutes } from '@/types/routes'

const closeEvent = { eventName: 'close_retailer_detailer', spmCurr: 'vavorudi.retailer_det.close' }
const searchField = () => import('@/components/header/SearchField').then(m => m.SearchField)

export const retailersTab: TabEntry = {
  component: Placeholder,
  header: {
    left: () => import('./tabHeader').then(m => m.AllRetailers),
    middle: () => import('./tabHeader').then(m => m.RetailerSearch),
    right: null,
  },
  events: pageEvents('retailer', 'retailer_pv', 'bounce_retailer'),
}

export const retailerRouteList: RouteList<RetailerRoutes> = {
  Retailers: {
    component: Placeholder,
    header: {
      leaveEvent: { eventName: 'retailer_back', spmCurr: 'vavorudi.retailer.back_btn' },
      middle: searchField,
      right: null,
    },
    events: retailersTab.events,
  },
  FloorRetailers: { component: Placeholder },
  PaymentDetail: {
    component: Placeholder,
    header: { title: 'PAYOUT DETAILS', leave: 'close', leaveEvent: closeEvent },
  },
  RetailersDetail: {
    component: Placeholder,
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
  RetailersSearch: { component: Placeholder, header: { middle: searchField, right: null } },
  Retailers2: { component: Placeholder },
  RetailersLandingPic: { component: Placeholder, options: WITHOUT_HEADER },
}
