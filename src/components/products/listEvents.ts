import { trackClick, trackPageExposure } from '@/core/tracking/track'
import { editedPost } from '@/store/post'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { feedCategory } from '@/store/storeCategory'
import type { FilteredList } from '@/types/filters'

/** How a list's events are named. Lists that are missing here report nothing. */
const NAMES: { [List in FilteredList]?: { event: string; area: string; choice?: string } } = {
  ProductList: { event: 'search_list', area: 'search_list', choice: 'search_list_sort_area_click' },
  BioSearchRecs: { event: 'recs', area: 'recs', choice: 'recs_sort_click' },
  BioSearchMySaved: { event: 'my_saved', area: 'mys', choice: 'my_saved_sort_way_click' },
  Product: { event: 'store', area: 'store' },
}

/** Results of a search by picture are named after the place where it began. */
const ORIGINS: Record<string, string | undefined> = {
  HOME: 'homepage_visualsearch_list',
  PRODUCT: 'addproduct_visualsearch_list',
  POST: 'addtopost_visualsearch_list',
}

const isVisualSearch = (list: FilteredList) =>
  list === 'VisualSearchListForBio' || list === 'VisualSearchListForKelpaStore'

/** A press on "FILTER" or "SORT BY". */
export const trackBarPress =
  (list: FilteredList, button: 'filter' | 'sort') => (dispatch: AppDispatch, getState: () => RootState) => {
    const { camera } = getState()
    const origin = isVisualSearch(list) && ORIGINS[camera.visualSearchFrom]
    const { event, area } = origin ? { event: origin, area: origin } : (NAMES[list] ?? {})
    if (!event) return

    trackClick(dispatch, {
      eventName: `${event}_${button}_click`,
      spmCurr: `vavorudi.${area}.${button}_btn`,
      ...(list === 'Product' && { eventData: { tab_name: feedCategory(getState())?.name ?? 'All' } }),
    })
  }

/** The pick lists also report that the orders were shown, and which one was chosen. */
export const trackSortArea =
  (list: FilteredList, chosen?: string) => (dispatch: AppDispatch, getState: () => RootState) => {
    const { event, area, choice } = NAMES[list] ?? {}
    if (!choice) return

    const { product, editorPosition } = getState()
    const isForPost = editorPosition.currentSearchPosition === 'ADD_PRODUCT_TO_POST'
    const postId = isForPost ? editedPost(getState())?.id : product.searchParams.postId
    const eventData = {
      ...(list === 'ProductList' ? { keyword: product.searchProductListQuery } : { post_id: postId }),
      res_num: product.productList.pagination?.total ?? 0,
      sort_by: chosen ?? product.searchParams.sort,
    }
    if (chosen) trackClick(dispatch, { eventName: choice, spmCurr: `vavorudi.${area}.sort_way`, eventData })
    else
      trackPageExposure(dispatch, {
        eventName: `${event}_sort_expo`,
        spmCurr: `vavorudi.${area}.sort_area`,
        eventData,
      })
  }
