// No screen shows this: figures in the form that the insights had before. The services still give them.

import { type LoadedList, loadList } from '@/actions/loadList'
import { _get } from '@/core/client/client'
import { audienceSlice } from '@/store/audience'
import { dataBioSitesSlice } from '@/store/dataBioSites'
import { dataPostsSlice } from '@/store/dataPosts'
import { dataProductsSlice } from '@/store/dataProducts'
import type { AppDispatch, RootState, Step } from '@/store/rootStore'
import type { Seconds } from '@/types/common'
import { metricsDay } from '@/utils/metricsDay'
import { flag, listOf, number, record, recordOf } from '@/utils/read'

const posts = dataPostsSlice.actions
const products = dataProductsSlice.actions
const bioSites = dataBioSitesSlice.actions

const TOP_POSTS = '/kelpa/v2/metrics/top-posts'

const rowsOf = recordOf({ data: listOf(record), pagination: recordOf({ hasmore: flag, total: number }) })

interface TopQuery {
  page?: number
  sort?: string
}

/** How the state keeps rows that come in pages, and the best of them. */
interface TopRows {
  name: LoadedList<unknown>['name']
  busy: LoadedList<unknown>['busy']
  held: (state: RootState) => object[]
  setRows: (rows: object[]) => Step
  setTop: (rows: object[]) => Step
  setHasMore: (hasMore: boolean) => Step
}

const topPosts: TopRows = {
  name: 'dataPosts/list',
  busy: posts.setFetchingPostsList,
  held: state => state.dataPosts.list,
  setRows: posts.setList,
  setTop: posts.setTopList,
  setHasMore: posts.setHasMore,
}

const topProducts: TopRows = {
  name: 'dataProducts/productTopListData',
  busy: products.setFetchingProductTopList,
  held: state => state.dataProducts.productTopListData,
  setRows: products.setProductTopListData,
  setTop: products.setProductTopData,
  setHasMore: products.setHasMore,
}

/** The first page starts the rows anew; unless it begins with the worst, its first three are the best. */
const loadTop =
  ({ name, busy, held, setRows, setTop, setHasMore }: TopRows, apiUrl: string, query: TopQuery, hasBest = true) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { page = 1, sort = '' } = query
    const list: LoadedList<ReturnType<typeof rowsOf>> = {
      name,
      busy,
      store({ data, pagination: { hasmore, total } }) {
        const rows = page === 1 ? data : [...held(getState()), ...data]
        const best = hasBest && page === 1 && !sort.includes('Asc') ? [setTop(data.slice(0, 3))] : []
        return [setRows(rows), setHasMore(hasmore && total > rows.length), ...best]
      },
      failed: hasFailed => (dispatch: AppDispatch) => {
        if (hasFailed) for (const step of [setRows([]), setTop([])]) dispatch(step)
      },
    }
    return dispatch(loadList(list, () => _get({ apiUrl, data: query }, rowsOf)))
  }

export const getTopPostsList = (query: TopQuery) => loadTop(topPosts, TOP_POSTS, query)
export const getAffiliateLink = (query: TopQuery) => loadTop(topPosts, '/kelpa/v2/metrics/affiliate/link', query, false)
export const getTopProductsList = (query: TopQuery) => loadTop(topProducts, TOP_POSTS, query)

const loadBest = (name: LoadedList<unknown>['name'], setTop: TopRows['setTop'], busy: TopRows['busy'], query: object) =>
  loadList({ name, busy, store: ({ data }: ReturnType<typeof rowsOf>) => [setTop(data)] }, () =>
    _get({ apiUrl: TOP_POSTS, data: query }, rowsOf),
  )

export const getTopPosts = (query: object) => loadBest('dataPosts/topList', posts.setTopList, undefined, query)
export const getTopProducts = (query: object) =>
  loadBest('dataProducts/productTopData', products.setProductTopData, products.setFetchingProductTop, query)

/** Loads one record as it comes. */
const loadRecord = (list: LoadedList<object>, apiUrl: string, query: object) =>
  loadList(list, () => _get({ apiUrl, data: query }, record))

export const getAudience = (query: object) =>
  loadRecord(
    {
      name: 'audience/data',
      busy: audienceSlice.actions.setFetchingData,
      store: data => [audienceSlice.actions.setData(data)],
    },
    '/kelpa/v1/blogger/info/default/audience',
    query,
  )

interface Days {
  beginDate: Seconds
  endDate: Seconds
}

const CORE = '/kelpa/v2/metrics/user/core'
const wholeDays = ({ beginDate, endDate }: Days) => ({
  beginDate: metricsDay(beginDate),
  endDate: metricsDay(endDate),
})

export const getPostsCore = (query: object) =>
  loadRecord({ name: 'dataPosts/coreData', store: data => [posts.setCoreData(data)] }, CORE, query)

export const getBioSitesCore = (days: Days) =>
  loadRecord(
    {
      name: 'dataBioSites/metricsData',
      busy: bioSites.setFetchingMetricsUserCore,
      store: data => [bioSites.setMetricsData(data)],
    },
    CORE,
    wholeDays(days),
  )

export const getProductsCore = (days: Days) =>
  loadRecord(
    {
      name: 'dataProducts/metricsData',
      busy: products.setFetchingMetricsUserCore,
      store: data => [products.setMetricsData(data)],
    },
    CORE,
    wholeDays(days),
  )
