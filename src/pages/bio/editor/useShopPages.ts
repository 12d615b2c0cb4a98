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
  const onEndReached = () => void dispatch(inCollection ? getCollectionDetailLoadMore() : getPostListLoadMore())
  return { loading, fetchingLoadMore, hasMore, onEndReached }
}
