import { trackBatchClick } from '@/actions/tracking/track'
import { setListTrackMap } from '@/actions/tracking/trackList'
import { trackClick } from '@/core/tracking/track'
import { getBioListData } from '@/core/tracking/trackEventData'
import { editedPost } from '@/store/post'
import { isPicked } from '@/store/product'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { Product } from '@/types/product'
import type { PickListName } from '@/utils/pickPops'

// What the lists to pick products from report. Names and fields are the tracking service's own.

type Button = 'cancel' | 'add'
type Target = 'addtopost' | 'addproduct'

interface ListEvents {
  /** The position of its rows. */
  rows: string
  click: string
  exposure: string
  /** Name and position of what its buttons report for each ticked row. */
  button: (button: Button, target: Target) => [eventName: string, position: string] | undefined
  /** Fields that its reports lack. */
  without: string[]
}

const CATEGORIES = ['cate_dis_id', 'cate_pub_id', 'cate_dis_name', 'cate_pub_name']

const EVENTS: Record<PickListName, ListEvents> = {
  ProductList: {
    rows: 'search_list',
    click: 'search_list_pid_click',
    exposure: 'search_list_expo',
    button: button => [`search_list_${button === 'add' ? 'add_btn' : button}_click`, `search_list.${button}_btn`],
    without: [],
  },
  BioSearchRecs: {
    rows: 'recs',
    click: 'recs_list_pid_click',
    exposure: 'recs_list_expo',
    button: button => [`recs_${button === 'add' ? 'add_btn' : button}_click`, `recs.${button}_btn`],
    without: ['keyword'],
  },
  BioSearchMySaved: {
    rows: 'mys',
    click: 'my_saved_list_pid_click',
    exposure: 'my_saved_list_expo',
    button: button => [`my_saved_${button === 'add' ? 'add_btn' : button}_click`, `mys.${button}_btn`],
    without: ['keyword', ...CATEGORIES],
  },
  VisualSearchListForBio: {
    rows: 'visualsearch_list',
    click: 'visualsearch_list_pid_click',
    exposure: 'visualsearch_list_expo',
    button: (button, target) =>
      button === 'add'
        ? [`${target}_visualsearch_list_add_btn_click`, `${target}_visualsearch_list.add_btn`]
        : [`${target}_list_cansel_click`, `${target}_visualsearch_list.cansel_btn`],
    without: ['keyword'],
  },
  BioConvertProductList: {
    rows: 'retailer_list',
    click: 'retailer_list_recproduct_click',
    exposure: 'retailer_list_expo',
    button: (button, target) =>
      button === 'add' ? ['addtopost_retailer_list_add_btn_click', `${target}_retailer_list.add_btn`] : undefined,
    without: ['keyword'],
  },
}

const isForPost = ({ editorPosition }: RootState) => editorPosition.currentSearchPosition === 'ADD_PRODUCT_TO_POST'

/** A row with its place, and the search that has found it. */
function rowData(state: RootState, list: PickListName, row: Product, index: number, without: string[]) {
  const { productList, searchPageParams, searchParams, searchProductListQuery: query } = state.product
  const search = {
    ...searchPageParams,
    ...searchParams,
    ...(isForPost(state) && { postId: editedPost(state)?.id }),
    query,
  }
  const isOnePage = list === 'VisualSearchListForBio'
  const data = {
    ...getBioListData(row, search),
    pos: index + 1,
    res_num: (isOnePage ? productList.data?.length : productList.pagination?.total) ?? 0,
    ...(isOnePage && { page_num: 1 }),
    ...(list === 'BioSearchRecs' && { update_img_url: editedPost(state)?.cover.url }),
  }
  return Object.fromEntries(Object.entries(data).filter(([field]) => !without.includes(field)))
}

export const trackTick = (list: PickListName, index: number) => (dispatch: AppDispatch, getState: () => RootState) => {
  const row = getState().product.productList.data?.[index]
  const { click, rows, without } = EVENTS[list]
  // These two differ from their exposures.
  const lacking = { BioConvertProductList: [], BioSearchMySaved: ['post_id', ...without] }[list as string] ?? without
  if (!row) return
  trackClick(dispatch, {
    eventName: click,
    spmCurr: `vavorudi.${rows}.lists.${index + 1}`,
    eventData: rowData(getState(), list, row, index, lacking),
  })
}

/** Reports the rows that lie wholly between two heights of the list. */
export const trackShownRows =
  (list: PickListName, top: number, bottom: number, heightOf: (index: number) => number) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { exposure, rows, without } = EVENTS[list]
    let end = 0
    const data = (getState().product.productList.data ?? []).flatMap((row, index) => {
      const start = end
      end += heightOf(index)
      if (start < top || end > bottom) return []
      return {
        viewableItemKey: row.sku.spuProductId,
        eventName: exposure,
        spmCurr: `vavorudi.${rows}.lists.${index + 1}`,
        eventData: rowData(getState(), list, row, index, without),
      }
    })
    dispatch(setListTrackMap({ path: 'productList', data }))
  }

/** Reports a press of the add bar, once for each ticked row. */
export const trackPicked =
  (list: PickListName, button: Button) => (dispatch: AppDispatch, getState: () => RootState) => {
    const state = getState()
    const event = EVENTS[list].button(button, isForPost(state) ? 'addtopost' : 'addproduct')
    if (!event) return
    const [eventName, position] = event
    const rows = state.product.productList.data ?? []
    const onePage = list === 'BioConvertProductList' && { res_num: rows.length, page_num: 1 }
    const clicks = rows.flatMap((row, index) =>
      isPicked(row)
        ? {
            eventName,
            spmCurr: `vavorudi.${position}`,
            eventData: { ...rowData(state, list, row, index, EVENTS[list].without), ...onePage },
          }
        : [],
    )
    if (clicks.length) void trackBatchClick(dispatch, clicks)
  }
