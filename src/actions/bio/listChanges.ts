import type { Id } from '@/types/common'

// Changes of a list whatever it holds by then: each can be taken back after others have followed.

interface Item {
  id: Id
}

export const without =
  (id: Id) =>
  <Entry extends Item>(items: Entry[]) =>
    items.filter(item => item.id !== id)

/** Puts an item back to the place that it had before, unless a reload already did. */
export const withReturned =
  <Entry extends Item>(id: Id, before: Entry[] = []) =>
  (items: Entry[]) => {
    const place = before.findIndex(item => item.id === id)
    const item = before[place]
    if (!item || items.some(other => other.id === id)) return items
    return [...items.slice(0, place), item, ...items.slice(place)]
  }

/** Items that the order doesn't name come last. */
export const inOrder =
  (ids: Id[]) =>
  <Entry extends Item>(items: Entry[]) => {
    const places = new Map(ids.map((id, place) => [id, place]))
    const place = ({ id }: Item) => places.get(id) ?? ids.length
    return [...items].sort((one, other) => place(one) - place(other))
  }

/** Puts pinned items first, as the service lists them. */
export const pinnedFirst = <Entry extends { isTop: boolean }>(items: Entry[]) => [
  ...items.filter(({ isTop }) => isTop),
  ...items.filter(({ isTop }) => !isTop),
]
