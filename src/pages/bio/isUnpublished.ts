import type { FeedEntry } from '@/types/feed'

/** A post that visitors don't see: it has no products. */
export const isUnpublished = (entry: FeedEntry) => entry.type === 'Post' && entry.data.status === 'PostUnpublished'
