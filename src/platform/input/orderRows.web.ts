import type { FlashListRef } from '@shopify/flash-list'

type List = Pick<FlashListRef<unknown>, 'getScrollableNode'>

/**
 * Puts the rows that a list has drawn into the order in which they show. The list reuses them in any order, while a
 * browser's keyboard and screen reader go by the order in the page.
 */
export function orderRows(list: List | null) {
  const content = (list?.getScrollableNode() as HTMLElement | null)?.firstElementChild
  const parts = Array.from(content?.children ?? [])
  const box = parts.find(({ firstElementChild }) => isRow(firstElementChild))
  if (!box) return

  const rows = (Array.from(box.children) as HTMLElement[]).sort((one, other) => place(one) - place(other))
  let next: Element | null = null
  for (const row of rows.reverse()) {
    const isFocused = row.contains(document.activeElement) // moving it would take the focus away
    if (row.nextElementSibling !== next && !isFocused) box.insertBefore(row, next)
    next = row
  }
}

const isRow = (element: Element | null) => (element as HTMLElement | null)?.style.position === 'absolute'

/** Line by line, and within a line from the left. */
const place = ({ style }: HTMLElement) => Number.parseFloat(style.top) * 1e4 + Number.parseFloat(style.left)
