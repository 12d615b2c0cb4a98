import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Id } from '@/types/common'
import type { LinkMetrics, MetricsList, MetricsSort, PostMetrics, ProductMetrics } from '@/types/metrics'
import { setters } from './setters'

type ShownList<Row> = MetricsList<Row> & {
  /** It could not be loaded. */
  hasFailed?: boolean
}

const emptyList = {
  data: [],
  pagination: { total: 0 },
  total: { impressions: 0, clicks: 0, orders: 0, commissions: 0 },
}

const choices = {
  curMenu: 'postList' as 'postList' | 'productList' | 'linkList',
  sortType: 'SortTypeClick' as MetricsSort,
  /** Whose products the page above the lists shows; 0 for none. */
  postId: '0' as Id,
  moreProductSortType: 'SortTypeClick' as MetricsSort,
}

const initialState = {
  ...choices,
  postList: emptyList as ShownList<PostMetrics>,
  productList: emptyList as ShownList<ProductMetrics>,
  linkList: emptyList as ShownList<LinkMetrics>,
  moreProductList: emptyList as ShownList<ProductMetrics>,
  fetchingList: false,
  fetchingMoreProducts: false,
  fetchingLoadMore: false,
}

export type DetailList = 'postList' | 'productList' | 'linkList' | 'moreProductList'

export const dataDetailSlice = createSlice({
  name: 'DataDetailSlice',
  initialState,
  reducers: {
    ...setters(initialState),
    setDetails: (state, { payload }: PayloadAction<Partial<Pick<typeof initialState, DetailList>>>) => ({
      ...state,
      ...payload,
    }),
    failDetails(state, { payload: name }: PayloadAction<DetailList>) {
      state[name] = { ...emptyList, hasFailed: true }
    },
    clear: state => ({ ...state, ...choices }),
  },
})

export const {
  clear: clearDetailChoices,
  failDetails,
  setCurMenu,
  setDetails,
  setFetchingList,
  setFetchingLoadMore,
  setFetchingMoreProducts,
  setMoreProductSortType,
  setPostId,
  setSortType,
} = dataDetailSlice.actions
