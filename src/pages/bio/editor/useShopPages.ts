import { getCollectionDetailLoadMore } from '@/actions/bio/collections'
import { getPostListLoadMore } from '@/actions/bio/post'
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
  /** Whether it holds anything is not known yet. */
  const isComing = useAppSelector(({ collections, post }) =>
    inCollection
      ? collections.detailFetching && !collections.itemCollectionDetailList.data?.data.length
      : post.fetchingPostList && !post.postListDone,
  )
  const onEndReached = () => void dispatch(inCollection ? getCollectionDetailLoadMore() : getPostListLoadMore())
  return { isComing, paging: { loading, fetchingLoadMore, hasMore, onEndReached } }
}
