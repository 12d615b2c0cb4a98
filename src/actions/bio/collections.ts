import { type LoadedList, loadList } from '@/actions/loadList'
import { _get } from '@/core/client/client'
import {
  setCollectionsList,
  setDetailFetching,
  setDetailHasMore,
  setItemCollectionDetailList,
  setLocalItemData,
} from '@/store/collections'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { Id, Page } from '@/types/common'
import type { Collection, CollectionPage } from '@/types/feed'
import { collection, collectionPage } from '@/utils/answers/feed'
import { pageOf } from '@/utils/answers/page'

// Whatever fails here leaves on screen what was loaded last.

const collections: LoadedList<Page<Collection>> = {
  name: 'collections/collectionsList',
  store: ({ data }) => [setCollectionsList(data)],
}

const openCollection: LoadedList<CollectionPage> = {
  name: 'collections/itemCollectionDetailList',
  busy: setDetailFetching,
  store: page => [setDetailHasMore(!!page.page?.cursor), setItemCollectionDetailList(page), setLocalItemData(page)],
}

/** Loads the creator's collections. */
export const getCollectionsList = createAppAsyncThunk(
  'Collections/getCollectionsList',
  (_: undefined, { dispatch }) => {
    const request = { apiUrl: '/kelpa/v2/feeds/collections', data: { isSharePage: false } }
    return dispatch(loadList(collections, () => _get(request, pageOf(collection))))
  },
)

/** Loads the first entries of a collection. */
export const getCollectionDetail = createAppAsyncThunk(
  'Collections/getCollectionDetail',
  ({ id }: { id: Id }, { dispatch }) => {
    const data = { count: 10, cursor: '', isRetProduct: true, isSharePage: false, id }
    return dispatch(
      loadList(openCollection, () => _get({ apiUrl: '/kelpa/v2/feeds/collection', data }, collectionPage)),
    )
  },
)
