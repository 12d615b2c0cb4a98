import { getCollectionDetail, getCollectionDetailLoadMore, getCollectionsList } from '@/actions/bio/collections'
import { getPostList, getPostListLoadMore } from '@/actions/bio/post'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'

/** How the grid gets further entries: of the whole shop, or of the collection that was chosen. */
export function useShopPages() {
  const dispatch = useAppDispatch()
  const inCollection = useAppSelector(state => state.collections.changeClickCollection)
  const loading = useAppSelector(({ collections, post }) =>
    inCollection ? collections.detailFetching : post.fetchingPostList,
  )
  const fetchingLoadMore = useAppSelector(({ collections, post }) =>
    inCollection ? collections.detailFetchingLoadMore : post.fetchingPostListLoadMore,
  )
  const hasMore = useAppSelector(({ collections, post }) =>
    inCollection ? collections.detailHasMore : post.postListHasMore,
  )
  /** Whether it holds anything is not known. */
  const isUnknown = useAppSelector(({ collections, post }) =>
    inCollection
      ? (collections.detailFetching || collections.detailFailed) &&
        !collections.itemCollectionDetailList.data?.data.length
      : !post.postListDone,
  )
  const openId = useAppSelector(state => state.collections.itemCollectionDetailList.data?.id ?? '')
  const reload = () => {
    void dispatch(getCollectionsList())
    if (inCollection) void dispatch(getCollectionDetail({ id: openId }))
    else void dispatch(getPostList())
  }
  const onEndReached = () => void dispatch(inCollection ? getCollectionDetailLoadMore() : getPostListLoadMore())
  return {
    isComing: isUnknown && loading,
    isMissing: isUnknown && !loading,
    reload,
    paging: { loading, fetchingLoadMore, hasMore, onEndReached },
  }
}
