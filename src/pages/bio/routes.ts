import type { FunctionComponent } from 'react'
import { lazyScreen } from '@/components/screens/lazyScreen'
import { type RouteList, type TabEntry, WITHOUT_HEADER } from '@/components/screens/RouteEntry'
import { pageEvents } from '@/core/tracking/pageEvents'
import type { BioRoutes } from '@/types/routes'

const pickList = () => import('@/pages/product/picking/ProductList').then(m => m.ProductList)
const searchField = () => import('@/components/header/SearchField').then(m => m.SearchField)

export const bioTab: TabEntry = {
  component: lazyScreen(() => import('./tab/Bio').then(m => m.Bio)),
  header: { middle: () => import('@/components/pictures/Logo').then(m => m.Logo) },
  events: pageEvents('bioi', 'bio_index_pv', 'bounce_bioi'),
}

/** Of the BIO tab while it offers templates for a first page. */
export const startTemplateEvents = pageEvents('st', 'fir_sel_tpl_pv', 'bounce_st')

/** The sheet of the shop opens on the editor's page alone. */
const Nothing = () => null

/** A finger that moves a picture leads nowhere. */
const CROPPING = { ...WITHOUT_HEADER, gestureEnabled: false }

export const bioRouteList: RouteList<BioRoutes> = {
  BioEdit: {
    component: lazyScreen(() => import('./BioEdit').then(m => m.BioEdit)),
    accountOnly: true,
    header: {
      leaveEvent: { eventName: 'edit_back_btn', spmCurr: 'vavorudi.bioedit.back_btn' },
      middle: () => import('./header/PublishStatus').then(m => m.PublishStatus),
      right: () => import('./header/EditorButtons').then(m => m.EditorButtons),
    },
    events: pageEvents('bioedit', 'bio_edit', 'bounce_bio_edit'),
  },
  BioFilter: {
    component: lazyScreen(() => import('@/pages/product/filter/Filter').then(m => m.Filter)),
    continues: true,
    header: {
      left: () => import('./header/FilterTitle').then(m => m.FilterTitle),
      leave: 'closeRight',
      leaveEvent: { eventName: 'back_bsfilter', spmCurr: 'vavorudi.bsfilter.close' },
    },
    events: pageEvents('bsfilter', 'bsfilter_pv', 'bounce_bsfilter'),
    transition: 'fromBelow',
  },
  BioPreview: {
    component: lazyScreen(() => import('./BioPreview').then(m => m.BioPreview)),
    accountOnly: true,
    header: { leave: 'closeRight' },
    transition: 'fromBelow',
  },
  BioSheet: { component: Nothing },
  PostUpload: {
    component: lazyScreen(() => import('./posts/upload/PostUpload').then(m => m.PostUpload)),
    accountOnly: true,
    options: CROPPING,
  },
  PostUpdateStyle2: {
    component: lazyScreen(() => import('./posts/upload/PostUpdateStyle2').then(m => m.PostUpdateStyle2)),
    continues: true,
    options: CROPPING,
  },
  BioSearch: {
    component: lazyScreen(() => import('@/pages/product/search/BioSearch').then(m => m.BioSearch)),
    accountOnly: true,
    continues: true,
    header: {
      leaveEvent: { eventName: 'search_back_click', spmCurr: 'vavorudi.search.back_btn' },
      middle: searchField,
      right: null,
    },
    events: pageEvents('search', 'search_pv', 'bounce_search'),
  },
  BioSearchRecs: {
    component: lazyScreen(pickList),
    accountOnly: true,
    continues: true,
    header: {
      title: 'KELPA Recommendation',
      leaveEvent: { eventName: 'back_recs', spmCurr: 'vavorudi.recs.back' },
    },
    events: pageEvents('recs', 'kelpa_recs_pv', 'bounce_kelpa_recs'),
  },
  BioConvertProductList: {
    component: lazyScreen(() => import('@/pages/product/picking/ConvertProductList').then(m => m.ConvertProductList)),
    accountOnly: true,
    continues: true,
    header: { title: 'Affiliate Product and Recommendations' },
  },
  BioSearchMySaved: {
    component: lazyScreen(pickList),
    accountOnly: true,
    continues: true,
    header: { title: 'My Saved', leaveEvent: { eventName: 'back_my_saved', spmCurr: 'vavorudi.mys.back' } },
    events: pageEvents('mys', 'my_saved_pv', 'bounce_my_saved'),
  },
  ProductEdit: {
    component: lazyScreen(() => import('./posts/product/ProductEdit').then(m => m.ProductEdit)),
    accountOnly: true,
    continues: true,
    header: {
      left: () => import('./header/productEditItems').then(m => m.ProductEditBack),
      middle: () => import('./header/productEditItems').then(m => m.ProductEditTitle),
      right: () => import('./header/productEditItems').then(m => m.ProductEditSave),
    },
  },
  ProductList: {
    component: lazyScreen(pickList),
    accountOnly: true,
    continues: true,
    header: {
      leaveEvent: { eventName: 'search_list_back_click', spmCurr: 'vavorudi.search_list.back_btn' },
      middle: searchField,
      right: null,
    },
    events: pageEvents('search_list', 'search_list_pv', 'bounce_search_list'),
  },
  BioCollections: {
    component: lazyScreen(() => import('./collections/BioCollections').then(m => m.BioCollections)),
    accountOnly: true,
    header: { title: 'Collections' },
  },
  CreateCollections: {
    component: lazyScreen(() => import('./collections/EditCollections').then(m => m.EditCollections)),
    accountOnly: true,
    header: {
      title: 'Create a collection',
      left: () => import('./header/collectionItems').then(m => m.LeaveCollection),
      right: () => import('./header/collectionItems').then(m => m.SaveCollection),
    },
  },
  EditCollections: {
    component: lazyScreen(() => import('./collections/EditCollections').then(m => m.EditCollections)),
    accountOnly: true,
    header: {
      title: 'Edit collection',
      left: () => import('./header/collectionItems').then(m => m.LeaveCollection),
      right: () => import('./header/collectionItems').then(m => m.SaveCollection),
    },
  },
  AddPostToCollection: {
    component: lazyScreen(() => import('./collections/AddPostToCollection').then(m => m.AddPostToCollection)),
    accountOnly: true,
    continues: true,
    header: {
      title: 'Add items',
      leave: 'close',
      right: () => import('./header/collectionItems').then(m => m.SaveAddedEntries),
    },
    transition: 'fromBelow',
  },
  CollectPicture: {
    component: lazyScreen(() => import('./posts/import/CollectPicture').then(m => m.CollectPicture)),
    accountOnly: true,
    continues: true,
    header: {
      title: 'Select posts',
      leaveEvent: { eventName: 'back_click', spmCurr: 'vavorudi.sp.back_btn' },
      right: () => import('./header/SaveImportedPosts').then(m => m.SaveImportedPosts),
    },
    events: pageEvents('sp', 'select_post_pv', 'bounce_sp'),
  },
  ImageCropper: {
    component: lazyScreen(() =>
      import('./posts/crop/HOCImageCropper').then((m): FunctionComponent<object> => m.HOCImageCropper),
    ),
  },
}
