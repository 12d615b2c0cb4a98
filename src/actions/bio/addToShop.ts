import { sendOnce } from '@/core/client/sendOnce'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { FeedEntry } from '@/types/feed'
import { entryKey } from '@/utils/entryKey'
import { RequestError } from '@/utils/RequestError'
import { getPostList } from './post'

/** What an entry was made from: a product, or the original of a post. */
const sourceOf = ({ type, data }: FeedEntry) => (type === 'Post' ? data.sourcesId : data.sku.skuProductId)

/** Sends what goes into the page's shop: once, however often it is tried. Gives its ids. A failed request is the caller's. */
export const addToShop =
  (sources: Id[], send: () => Promise<Id[]>) => async (dispatch: AppDispatch, getState: () => RootState) => {
    // Otherwise what she has had from the same source for long would pass for the new one.
    if (!getState().post.postListDone) await dispatch(getPostList())
    const before = getState().post.postList.data?.map(({ id }) => id) ?? []
    const isMade = (entry: FeedEntry) => !before.includes(entry.id) && sources.includes(sourceOf(entry))
    return sendOnce(`shop ${sources}`, send, async () => {
      if (await dispatch(getPostList()).unwrap()) throw new RequestError('The shop did not come')
      // New entries are made all together or not at all, and stand at the shop's beginning.
      const made = getState().post.postList.data?.filter(isMade) ?? []
      return made.length ? made.map(entryKey) : undefined
    })
  }
