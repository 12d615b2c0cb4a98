import type { RootState } from '@/store/rootStore'
import type { FeedEntry } from '@/types/feed'

const NONE: FeedEntry[] = []

/** What stands under the page: the whole shop, or the collection that was chosen. */
export const shownEntries = ({ collections, post }: RootState) =>
  (collections.changeClickCollection ? collections.itemCollectionDetailList.data?.data : post.postList.data) ?? NONE
