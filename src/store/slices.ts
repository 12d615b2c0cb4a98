import { combineReducers } from '@reduxjs/toolkit'
import { accountSlice } from './account'
import { activityPopSlice } from './activityPop'
import { audienceSlice } from './audience'
import { billingDetailsSlice } from './billingDetails'
import { brandsSlice } from './brands'
import { cameraSlice } from './camera'
import { CollectionsSlice } from './collections'
import { confirmedEarningsSlice } from './confirmedEarnings'
import { convertSlice } from './convert'
import { DEZSlice } from './DEZ'
import { dataSlice } from './data'
import { dataBioSitesSlice } from './dataBioSites'
import { dataCoreMetricsSlice } from './dataCoreMetricsSlice'
import { dataDetailSlice } from './dataDetail'
import { dataPostsSlice } from './dataPosts'
import { dataProductsSlice } from './dataProducts'
import { debugSlice } from './debug'
import { earningsSlice } from './earnings'
import { editorSlice } from './editor'
import { editorPositionSlice } from './editorPosition'
import { failedEarningsSlice } from './failedEarnings'
import { filterAttributeSlice } from './filterAttribute'
import { filterCategorySlice } from './filterCategory'
import { filterIndexSlice } from './filterIndex'
import { filterPriceSlice } from './filterPrice'
import { fissionSlice } from './fission'
import { guideSlice } from './guide'
import { homeSlice } from './home'
import { imageSlice } from './imageSlice'
import { jumpSlice } from './jump'
import { kelpaStoreSlice } from './kelpaStore'
import { addLinkSlice } from './link'
import { linkCovertSlice } from './linkCovert'
import { loadingSlice } from './loading'
import { mentionSlice } from './mention'
import { postModalSlice } from './modal'
import { navigationoptionSlice } from './navigationoption'
import { pendingEarningsSlice } from './pendingEarnings'
import { postSlice } from './post'
import { productSlice } from './product'
import { RetailerSlice } from './retailer'
import { retailersSlice } from './retailers'
import { rewardSlice } from './reward'
import { routerSlice } from './router'
import { sendCodeSlice } from './sendCode'
import { serverSlice } from './server'
import { shareSlice } from './share'
import { taxPopSlice } from './taxPop'
import { themeSlice } from './theme'
import { trackSlice } from './track'
import { trackUtilSlice } from './trackUtil'
import { userInfoSlice } from './userInfo'
import { versionSlice } from './version'

export const slices = combineReducers({
  account: accountSlice.reducer,
  brands: brandsSlice.reducer,
  retailer: RetailerSlice.reducer,
  filterCategory: filterCategorySlice.reducer,
  filterAttribute: filterAttributeSlice.reducer,
  filterPrice: filterPriceSlice.reducer,
  filterIndex: filterIndexSlice.reducer,
  post: postSlice.reducer,
  theme: themeSlice.reducer,
  userInfo: userInfoSlice.reducer,
  editor: editorSlice.reducer,
  editorPosition: editorPositionSlice.reducer,
  product: productSlice.reducer,
  mention: mentionSlice.reducer,
  link: addLinkSlice.reducer,
  loading: loadingSlice.reducer,
  retailers: retailersSlice.reducer,
  DEZ: DEZSlice.reducer,
  collections: CollectionsSlice.reducer,
  convert: convertSlice.reducer,
  modal: postModalSlice.reducer,
  kelpaStore: kelpaStoreSlice.reducer,
  earnings: earningsSlice.reducer,
  pendingEarnings: pendingEarningsSlice.reducer,
  confirmedEarnings: confirmedEarningsSlice.reducer,
  failedEarnings: failedEarningsSlice.reducer,
  billingDetails: billingDetailsSlice.reducer,
  server: serverSlice.reducer,
  guide: guideSlice.reducer,
  activityPop: activityPopSlice.reducer,
  track: trackSlice.reducer,
  imageSlice: imageSlice.reducer,
  trackUtil: trackUtilSlice.reducer,
  linkCovert: linkCovertSlice.reducer,
  home: homeSlice.reducer,
  camera: cameraSlice.reducer,
  version: versionSlice.reducer,
  share: shareSlice.reducer,
  router: routerSlice.reducer,
  debug: debugSlice.reducer,
  fission: fissionSlice.reducer,
  reward: rewardSlice.reducer,
  jump: jumpSlice.reducer,
  navigationoption: navigationoptionSlice.reducer,
  sendCode: sendCodeSlice.reducer,
  taxPop: taxPopSlice.reducer,
  data: dataSlice.reducer,
  dataCoreMetricsSlice: dataCoreMetricsSlice.reducer,
  dataDetail: dataDetailSlice.reducer,
  dataPosts: dataPostsSlice.reducer,
  audience: audienceSlice.reducer,
  dataBioSites: dataBioSitesSlice.reducer,
  dataProducts: dataProductsSlice.reducer,
})

export type RootState = ReturnType<typeof slices>
