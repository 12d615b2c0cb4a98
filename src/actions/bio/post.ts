import { whileBusy } from '@/actions/whileBusy'
import { _get } from '@/core/client/client'
import { setFetchingPostList, setPostList, setPostListHasMore } from '@/store/post'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { Id, Page } from '@/types/common'
import type { FeedEntry } from '@/types/feed'

const whileLoading = whileBusy(setFetchingPostList)

/** Loads the first page of the creator's shop. */
export const getPostList = createAppAsyncThunk(
  'Post/getPostList',
  ({ collectionId }: { collectionId?: Id } | undefined = {}, { dispatch }) =>
    whileLoading(dispatch, async () => {
      try {
        const answer = await _get<Page<FeedEntry>>({
          apiUrl: '/kelpa/v2/feeds',
          data: { count: 10, isRetProduct: true, isSharePage: false, ...(collectionId && { collectionId }) },
        })
        dispatch(setPostListHasMore(!!answer.data.data.pagination?.cursor))
        dispatch(setPostList(answer.data.data))
        return answer
      } catch {
        // the shop loaded last stays on screen
      }
    }),
)
