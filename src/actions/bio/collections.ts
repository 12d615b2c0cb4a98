import { whileBusy } from '@/actions/whileBusy'
import { _get } from '@/core/client/client'
import {
  setCollectionsList,
  setDetailFetching,
  setDetailHasMore,
  setItemCollectionDetailList,
  setLocalItemData,
} from '@/store/collections'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { Collection, CollectionPage } from '@/types/feed'

const whileOpening = whileBusy(setDetailFetching)

/** Loads the creator's collections. */
export const getCollectionsList = createAppAsyncThunk(
  'Collections/getCollectionsList',
  async (_: undefined, { dispatch }) => {
    try {
      const answer = await _get<{ data?: Collection[] }>({
        apiUrl: '/kelpa/v2/feeds/collections',
        data: { isSharePage: false },
      })
      dispatch(setCollectionsList(answer.data.data.data ?? []))
    } catch {
      // the collections loaded last stay on screen
    }
  },
)

/** Loads the first entries of a collection. */
export const getCollectionDetail = createAppAsyncThunk(
  'Collections/getCollectionDetail',
  ({ id }: { id: Id }, { dispatch }) =>
    whileOpening(dispatch, async () => {
      try {
        const answer = await _get<CollectionPage>({
          apiUrl: '/kelpa/v2/feeds/collection',
          data: { count: 10, cursor: '', isRetProduct: true, isSharePage: false, id },
        })
        dispatch(setDetailHasMore(!!answer.data.data.page?.cursor))
        dispatch(setItemCollectionDetailList(answer.data.data))
        dispatch(setLocalItemData(answer.data.data))
      } catch {
        // the entries loaded last stay on screen
      }
    }),
)
