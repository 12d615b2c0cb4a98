/** A service's page parameters arrive as texts. */
export interface PageQuery {
  page?: string
  count?: string
}

/** One of the numbered pages, starting with 1. */
export function numberedPage<Item>(items: Item[], { page = '1', count = '10' }: PageQuery) {
  const start = (Number(page) - 1) * Number(count)
  return items.slice(start, start + Number(count))
}

/**
 * A page of a list that may change meanwhile. The cursor names all that is left to show, so nothing is repeated or
 * skipped when entries come and go between two pages.
 */
export function cutPage<Item>(items: Item[], idOf: (item: Item) => string, count: number, cursor = '') {
  const isThere = (item: Item | undefined): item is Item => item !== undefined
  const left = cursor ? cursor.split('.').map(id => items.find(item => idOf(item) === id)) : items
  const rest = left.filter(isThere)
  return { data: rest.slice(0, count), cursor: rest.slice(count).map(idOf).join('.') }
}
