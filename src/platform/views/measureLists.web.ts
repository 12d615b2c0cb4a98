export * from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web'

/**
 * The room that a list has for its rows. The list's own way takes it as it looks: rows kept the width that they had
 * while their screen grew or shrank into place.
 */
export function measureFirstChildLayout(rows: HTMLElement, list: HTMLElement) {
  const { width, height } = getComputedStyle(rows)
  const room = { x: 0, y: 0, width: Number.parseFloat(width) || 0, height: Number.parseFloat(height) || 0 }
  for (let part: HTMLElement | null = rows; part && part !== list; part = part.offsetParent as HTMLElement | null) {
    room.x += part.offsetLeft
    room.y += part.offsetTop
  }
  return room
}
