import { requestFailure } from '@/core/client/requestFailure'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { FeedEntry } from '@/types/feed'
import { entryKey } from '@/utils/entryKey'
import { getPostList } from './post'

/** What an entry was made from: a product, or the original of a post. */
const sourceOf = ({ type, data }: FeedEntry) => (type === 'Post' ? data.sourcesId : data.sku.skuProductId)

/** What was sent, and the entries that the shop had before. */
interface Sent {
  sources: Id[]
  before: Id[]
}

/** The last without an answer: the service may have made it. */
let unanswered: Sent | undefined

/** Sends what goes into the page's shop: once, however often it is tried. Gives its ids. A failed request is the caller's. */
export const addToShop =
  (sources: Id[], send: () => Promise<Id[]>) => async (dispatch: AppDispatch, getState: () => RootState) => {
    if (sources.join() === unanswered?.sources.join()) {
      const made = await dispatch(madeFrom(unanswered))
      unanswered = undefined
      if (made.length) return made
    }

    const sent = { sources, before: getState().post.postList.data?.map(({ id }) => id) ?? [] }
    try {
      return await send()
    } catch (error) {
      if (!requestFailure(error).isCutOff) throw error
      const made = await dispatch(madeFrom(sent))
      if (made.length) return made
      unanswered = sent
      throw error
    }
  }

/** New entries are made all together or not at all, and stand at the shop's beginning. */
const madeFrom =
  ({ sources, before }: Sent) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    await dispatch(getPostList())
    const isMade = (entry: FeedEntry) => !before.includes(entry.id) && sources.includes(sourceOf(entry))
    return (getState().post.postList.data ?? []).filter(isMade).map(entryKey)
  }
