import { cardHeight } from '@/components/products/ProductCard'
import { pt } from '@/core/look/pt'
import type { NumberedFloor } from '@/store/kelpaStore'

export const BANNER_HEIGHT = pt(424)
/** Of the title over a strip and over the feed. */
export const HEADING_HEIGHT = pt(88)

const stripHeight = ({ products }: NumberedFloor, size: 'FIRSTFLOOR' | 'SECOND') =>
  HEADING_HEIGHT + (products?.length ? cardHeight(size) : 0) + pt(24)

/** Floors of other types are for later versions and not drawn. */
export function floorHeight(floor: NumberedFloor) {
  if (floor.type === 'BannerType1' && floor.banners?.length) return BANNER_HEIGHT + pt(52)
  if (floor.type === 'BannerType2') return stripHeight(floor, 'FIRSTFLOOR')
  if (floor.type === 'BannerType3') return stripHeight(floor, 'SECOND')
  return 0
}

/** The floors whose top lies above a line, with all before them. */
export function floorsAbove(floors: NumberedFloor[], line: number) {
  let top = 0
  return floors.filter(floor => {
    const begins = top
    top += floorHeight(floor)
    return floorHeight(floor) > 0 && begins <= line
  })
}
