import { type AskOptions, loadList, loadMore, type PagedList } from '@/actions/loadList'
import { _get } from '@/core/client/client'
import {
  type DetailList,
  failDetails,
  setDetails,
  setFetchingList,
  setFetchingLoadMore,
  setFetchingMoreProducts,
} from '@/store/dataDetail'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { MetricsList } from '@/types/metrics'
import { linkMetrics, metricsListOf, postMetrics, productMetrics } from '@/utils/answers/metrics'
import type { Reader } from '@/utils/read'
import { chosenRange } from './chosenRange'

const PAGE_SIZE = 10

const LISTS: Record<DetailList, { path: string; read: Reader<MetricsList<unknown>> }> = {
  postList: { path: 'post', read: metricsListOf(postMetrics) },
  productList: { path: 'product', read: metricsListOf(productMetrics) },
  linkList: { path: 'link', read: metricsListOf(linkMetrics) },
  moreProductList: { path: 'product', read: metricsListOf(productMetrics) },
}

function pagesOf(name: DetailList): PagedList<MetricsList<unknown>, number> {
  const failed = (hasFailed: boolean) => (dispatch: AppDispatch) => {
    if (hasFailed) dispatch(failDetails(name))
  }
  const isOfPost = name === 'moreProductList'
  return {
    // The lists of the menu take turns: the next one drops the answer to the last.
    name: isOfPost ? 'dataDetail/moreProductList' : 'dataDetail/curMenu',
    busy: isOfPost ? setFetchingMoreProducts : setFetchingList,
    busyMore: setFetchingLoadMore,
    failed,
    failedMore: failed,
    store: list => [setDetails({ [name]: list })],
    next({ dataDetail }) {
      const { data, pagination } = dataDetail[name]
      return data.length > 0 && pagination.total > data.length && Math.ceil(data.length / PAGE_SIZE) + 1
    },
    join: ({ dataDetail }, page) => ({ ...page, data: [...dataDetail[name].data, ...page.data] }),
  }
}

export const loadDetails = (name: DetailList) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { data: choice, dataDetail } = getState()
  const { path, read } = LISTS[name]
  const isOfPost = name === 'moreProductList'
  const query = {
    ...chosenRange(getState()),
    socialType: choice.socialTypeChecks,
    sort: isOfPost ? dataDetail.moreProductSortType : dataDetail.sortType,
    ...(name !== 'postList' && { postId: isOfPost ? dataDetail.postId : 0 }),
  }
  const ask = (page = 1, options?: AskOptions) => {
    const data = { ...query, page, pageSize: PAGE_SIZE, ...options }
    return _get({ apiUrl: `/kelpa/v3/metrics/user/${path}`, bio: true, data }, read)
  }
  return dispatch(loadList(pagesOf(name), ask))
}

export const loadMoreDetails = (name: DetailList) => loadMore(pagesOf(name))
