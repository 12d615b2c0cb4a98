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

/** How many of the next entries may disappear between two pages. */
const SPARE = 20

/**
 * A page of a list that may change meanwhile. The cursor names the entries that come next: the first one that is still
 * there begins the next page, so nothing is repeated or skipped when entries come and go.
 */
export function cutPage<Item>(items: Item[], idOf: (item: Item) => string, count: number, cursor = '') {
  const next = cursor.split('.')
  const start = cursor ? items.findIndex(item => next.includes(idOf(item))) : 0
  if (start < 0) return { data: [], cursor: '' }
  const end = start + count
  return {
    data: items.slice(start, end),
    cursor: items
      .slice(end, end + SPARE)
      .map(idOf)
      .join('.'),
  }
}
