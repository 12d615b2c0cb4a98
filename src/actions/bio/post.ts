import { whileBusy } from '@/actions/whileBusy'
import { _get } from '@/core/client/client'
import { setFetchingPostList, setPostList, setPostListHasMore } from '@/store/post'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { Id } from '@/types/common'
import { feedEntry } from '@/utils/answers/feed'
import { pageOf } from '@/utils/answers/page'

const whileLoading = whileBusy(setFetchingPostList)

/** Loads the first page of the creator's shop; after a failure the one loaded last stays on screen. */
export const getPostList = createAppAsyncThunk(
  'Post/getPostList',
  ({ collectionId }: { collectionId?: Id } | undefined = {}, { dispatch }) =>
    whileLoading(dispatch, async () => {
      const data = { count: 10, isRetProduct: true, isSharePage: false, ...(collectionId && { collectionId }) }
      const entries = await _get({ apiUrl: '/kelpa/v2/feeds', data }, pageOf(feedEntry))
      dispatch(setPostListHasMore(!!entries.pagination?.cursor))
      dispatch(setPostList(entries))
    }),
)
