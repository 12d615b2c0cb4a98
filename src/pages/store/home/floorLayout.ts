import { cardHeight } from '@/components/products/ProductCard'
import { pt } from '@/core/look/pt'
import type { NumberedFloor } from '@/store/kelpaStore'

export const BANNER_HEIGHT = pt(424)
/** Of the title over a strip and over the feed. */
export const HEADING_HEIGHT = pt(88)

/** Floors of other types are for later versions and not drawn. */
const HEIGHTS: Record<string, number | undefined> = {
  BannerType1: BANNER_HEIGHT + pt(52),
  BannerType2: HEADING_HEIGHT + cardHeight('FIRSTFLOOR') + pt(24),
  BannerType3: HEADING_HEIGHT + cardHeight('SECOND') + pt(24),
}

export const floorHeight = ({ type }: NumberedFloor) => HEIGHTS[type] ?? 0

/** The floors whose top lies above a line, with all before them. */
export function floorsAbove(floors: NumberedFloor[], line: number) {
  let top = 0
  return floors.filter(floor => {
    const begins = top
    top += floorHeight(floor)
    return floorHeight(floor) > 0 && begins <= line
  })
}
