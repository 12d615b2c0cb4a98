import type { Id } from '@/types/common'
import type { FeedEntry } from '@/types/feed'

/** What collections know an entry by. A product that stands in the shop twice is one of them. */
export const entryKey = (entry: FeedEntry): Id =>
  entry.type === 'Product' ? entry.data.sku.skuProductId : entry.data.id

/** Finds out whether the entries hold one, or another of the same product. */
export function holds(entries: FeedEntry[] = []) {
  const keys = new Set(entries.map(entryKey))
  return (entry: FeedEntry) => keys.has(entryKey(entry))
}

/** Of several entries with one key the first one stays. */
export function withoutRepeats(entries: FeedEntry[]) {
  const first = new Map<Id, FeedEntry>()
  for (const entry of entries) if (!first.has(entryKey(entry))) first.set(entryKey(entry), entry)
  return [...first.values()]
}
