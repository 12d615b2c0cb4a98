import type { FeedEntry } from '@/types/feed'

// Changes of a list of entries, for lists that a creator sees change before the service has answered.

type Change = (entries: FeedEntry[]) => FeedEntry[]

export const withPin =
  ({ id }: FeedEntry, isTop: boolean): Change =>
  entries =>
    entries.map(entry => (entry.id === id ? { ...entry, isTop } : entry))

export const without =
  ({ id }: FeedEntry): Change =>
  entries =>
    entries.filter(entry => entry.id !== id)

/** Puts an entry back where it was, unless a reload already did. */
export const withReturned =
  (entry: FeedEntry, place: number): Change =>
  entries =>
    entries.some(({ id }) => id === entry.id) ? entries : [...entries.slice(0, place), entry, ...entries.slice(place)]
