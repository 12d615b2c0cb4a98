import type { TrackEvent } from '@/types/tracking'

interface RouteTrackEntry {
  pageEvent?: TrackEvent
  stayOnEvent?: TrackEvent
}

const page = (code: string, pageView?: string, stay?: string): RouteTrackEntry => ({
  pageEvent: pageView ? { eventName: pageView, spmCurr: `vavorudi.${code}` } : undefined,
  stayOnEvent: stay ? { eventName: stay, spmCurr: `vavorudi.${code}` } : undefined,
})

/**
 * What is reported when a page is entered and left. The service knows the names by these spellings.
 * Home reports its page views itself; "StartTemplate" is the BIO tab while there is no page of one's own.
 */
export const trackConstants: Record<string, RouteTrackEntry | undefined> = {
  SignIn: page('si', 'sign_in_pv', 'bounce_si'),
  ResetEmail: page('rp', 'reset_password_pv', 'bounce_rp'),
  CollectPicture: page('sp', 'select_post_pv', 'bounce_sp'),
  BioSearch: page('search', 'search_pv', 'bounce_search'),
  ProductList: page('search_list', 'search_list_pv', 'bounce_search_list'),
  BioSearchRecs: page('recs', 'kelpa_recs_pv', 'bounce_kelpa_recs'),
  BioSearchMySaved: page('mys', 'my_saved_pv', 'bounce_my_saved'),
  BioFilter: page('bsfilter', 'bsfilter_pv', 'bounce_bsfilter'),
  Retailers: page('retailer', 'retailer_pv', 'bounce_retailer'),
  RetailersDetail: page('retailer_det', 'retailer_detail_pv', 'bounce_retailer_detailer'),
  Home: page('homepage', undefined, 'bounce_homepage'),
  Data: page('data', 'data_pv', 'bounce_data'),
  PreviewPdf: page('ti', 'terms_load'),
  AppleLog: page('sua', 'sign_up_apple_pv'),
  Earnings: page('pm', 'payment_pv', 'bounce_payment'),
  PendingEarnings: page('pe', 'pending_earing_pv', 'bounce_pending_earing'),
  ConfirmedEarnings: page('ce', 'confirmed_earning_pv', 'bounce_confirmed_earning'),
  Profile: page('psn', 'my_account_pv', 'bounce_my_account'),
  BioEdit: page('bioedit', 'bio_edit', 'bounce_bio_edit'),
  BIO: page('bioi', 'bio_index_pv', 'bounce_bioi'),
  StartTemplate: page('st', 'fir_sel_tpl_pv', 'bounce_st'),
  Product: page('products_home', 'products_home_pv', 'bounce_products'),
  BootcampList: page('kelpabootcamp', 'bclist_pv'),
  BootcampDetail: page('kelpabootcamp.bcdetail', 'bcdetail_pv'),
  Cover: page('visualsearch', 'visualsearch_pv', 'bounce_visualsearch'),
  ProductSecond: page('activity_list', 'activity_list_pv', 'bounce_products'),
  SignUp: page('getStart', 'getStart'),
  VerificationCode: page('checkCode', 'checkCode'),
  CreatAccount: page('register', 'register'),
}

/** The word that stands for a page in positions and event data; empty for pages that aren't tracked. */
export function pageCode(route: string) {
  const { pageEvent, stayOnEvent } = trackConstants[route] ?? {}
  return (pageEvent ?? stayOnEvent)?.spmCurr.split('.')[1] ?? ''
}
