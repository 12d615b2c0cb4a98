import type { ProductMedia } from '@/types/product'

// Where the cards of a two-column list lie: a post's card has the proportions of its cover, products are all alike.

export interface MasonryEntry {
  type?: string
  data?: {
    cover?: { width?: number; height?: number }
    sku?: { resource?: { medias?: Partial<ProductMedia>[] } }
  }
}

export interface CardPlace {
  column: 'left' | 'right' | 'both'
  top: number
  height: number
}

const PRODUCT_RATIO = 347 / 576

export function cardHeight({ type, data }: MasonryEntry, windowWidth: number) {
  const picture = data?.sku?.resource?.medias?.[0]?.detail
  const width = data?.cover?.width || picture?.width
  const height = data?.cover?.height || picture?.height
  const ratio = type !== 'Post' ? PRODUCT_RATIO : width && height ? width / height : 1
  const cardWidth = Math.trunc((Math.round(windowWidth * 1000) / 1000 - 6) / 2 - 12)
  return Math.trunc(cardWidth / ratio)
}

/** Each card goes to the shorter column, the left one when they are even; or all lie below each other. */
export function placeCards<Entry>(entries: readonly Entry[], heightOf: (entry: Entry) => number, columns: 1 | 2 = 2) {
  const ends = { left: 0, right: 0, both: 0 }
  const places = entries.map((entry): CardPlace => {
    const column = columns === 1 ? 'both' : ends.left > ends.right ? 'right' : 'left'
    const height = heightOf(entry)
    const top = ends[column]
    ends[column] += height
    return { column, top, height }
  })
  return { places, height: Math.max(ends.left, ends.right, ends.both) }
}

/** The first card that ends below `top`, and the first one that begins below `bottom`. */
export function cardsBetween(places: readonly Pick<CardPlace, 'top' | 'height'>[], top: number, bottom: number) {
  const first = places.findIndex(card => card.top + card.height > top)
  const end = places.findIndex(card => card.top >= bottom)
  return { first: first < 0 ? places.length : first, end: end < 0 ? places.length : end }
}
