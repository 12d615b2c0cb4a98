import { _get } from '@/core/client/client'
import { sendOnce } from '@/core/client/sendOnce'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { FeedEntry } from '@/types/feed'
import { feedPage } from '@/utils/answers/feed'
import { entryKey } from '@/utils/entryKey'
import { sleep } from '@/utils/sleep'
import { getPostList } from './post'

/** What an entry was made from: a product, or the original of a post. */
const sourceOf = ({ type, data }: FeedEntry) => (type === 'Post' ? data.sourcesId : data.sku.skuProductId)

/** How long a slow shop may hold up what goes into it. */
const PATIENCE = 3000

/** The shop's beginning, with room for all that can go into it at once. */
const loadBeginning = () =>
  _get(
    { apiUrl: '/kelpa/v2/feeds', data: { count: 30, isRetProduct: true, isSharePage: false }, quiet: true },
    feedPage,
  )

/** Sends what goes into the page's shop: once, however often it is tried. Gives its ids. A failed request is the caller's. */
export const addToShop =
  (sources: Id[], send: () => Promise<Id[]>) => async (dispatch: AppDispatch, getState: () => RootState) => {
    // Otherwise what she has had from the same source for long would pass for the new one. Only the first add waits.
    const { postListDone, fetchingPostList } = getState().post
    if (!postListDone && !fetchingPostList) await Promise.race([dispatch(getPostList()), sleep(PATIENCE)])
    const before = getState().post.postList.data?.map(({ id }) => id) ?? []
    return sendOnce(`shop ${sources}`, send, async () => {
      const { data } = await loadBeginning()
      // New entries stand above all others but those that are pinned.
      const entries = data.filter(({ isTop }) => !isTop)
      const known = entries.findIndex(({ id }) => before.includes(id))
      const added = known === -1 ? entries : entries.slice(0, known)
      const made = sources.flatMap(source => added.find(entry => sourceOf(entry) === source) ?? [])
      // Some of them may have been added by themselves since.
      return made.length === sources.length ? made.map(entryKey) : undefined
    })
  }
