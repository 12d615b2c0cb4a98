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
import { collection, collectionPage } from '@/utils/answers/feed'
import { pageOf } from '@/utils/answers/page'

// Whatever fails here leaves on screen what was loaded last.

const whileOpening = whileBusy(setDetailFetching)

/** Loads the creator's collections. */
export const getCollectionsList = createAppAsyncThunk(
  'Collections/getCollectionsList',
  async (_: undefined, { dispatch }) => {
    const request = { apiUrl: '/kelpa/v2/feeds/collections', data: { isSharePage: false } }
    const { data } = await _get(request, pageOf(collection))
    dispatch(setCollectionsList(data))
  },
)

/** Loads the first entries of a collection. */
export const getCollectionDetail = createAppAsyncThunk(
  'Collections/getCollectionDetail',
  ({ id }: { id: Id }, { dispatch }) =>
    whileOpening(dispatch, async () => {
      const data = { count: 10, cursor: '', isRetProduct: true, isSharePage: false, id }
      const entries = await _get({ apiUrl: '/kelpa/v2/feeds/collection', data }, collectionPage)
      dispatch(setDetailHasMore(!!entries.page?.cursor))
      dispatch(setItemCollectionDetailList(entries))
      dispatch(setLocalItemData(entries))
    }),
)
