import type { Id, Page, Pagination } from '@/types/common'
import { listOf, maybe, number, type Reader, recordOf, text } from '@/utils/read'

export const pagination = recordOf<Pagination>({ total: maybe(number), count: maybe(number), cursor: maybe(text) })

/** The form of most lists, also of those that come in one piece. */
export const pageOf = <Item>(item: Reader<Item>): Reader<Page<Item>> =>
  recordOf<Page<Item>>({ data: listOf(item), pagination: maybe(pagination) })

/** A list with one more page at its end. */
export const joinPages = <List extends Page<unknown>>(list: Partial<List>, page: List): List => ({
  ...page,
  data: [...(list.data ?? []), ...page.data],
})

/** Rows with those of a further page, which repeats some when others have come or moved since. */
export function joinRows<Row extends { id: Id }>(rows: Row[] = [], further: Row[] = []) {
  const held = new Set(rows.map(({ id }) => id))
  return [...rows, ...further.filter(({ id }) => !held.has(id))]
}
