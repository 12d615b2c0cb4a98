import { requestFailure } from '@/core/client/requestFailure'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { FeedEntry } from '@/types/feed'
import { entryKey } from '@/utils/entryKey'
import { getPostList } from './post'

/** What an entry was made from: a product, or the original of a post. */
const sourceOf = ({ type, data }: FeedEntry) => (type === 'Post' ? data.sourcesId : data.sku.skuProductId)

/** What was sent last without an answer, and the entries that the shop had before: the service may have made it. */
let unanswered = { sources: [] as Id[], before: [] as Id[] }

/** Sends what goes into the page's shop: once, however often it is tried. Gives its ids. A failed request is the caller's. */
export const addToShop =
  (sources: Id[], send: () => Promise<Id[]>) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const known = sources.join() === unanswered.sources.join() ? await dispatch(findUnanswered) : []
    if (known.length) return known

    const before = getState().post.postList.data?.map(({ id }) => id) ?? []
    try {
      return await send()
    } catch (error) {
      if (!requestFailure(error).isCutOff) throw error
      unanswered = { sources, before }
      const made = await dispatch(findUnanswered)
      if (!made.length) throw error
      return made
    }
  }

/** New entries are made all together or not at all, and stand at the shop's beginning. */
const findUnanswered = async (dispatch: AppDispatch, getState: () => RootState) => {
  await dispatch(getPostList())
  const { sources, before } = unanswered
  const isMade = (entry: FeedEntry) => !before.includes(entry.id) && sources.includes(sourceOf(entry))
  const made = (getState().post.postList.data ?? []).filter(isMade)
  if (made.length) unanswered = { sources: [], before: [] }
  return made.map(entryKey)
}
