import { pt } from '@/core/look/pt'

/** Milliseconds that the scan takes for one way down a box of this size. */
export function getDuration(width: number, height: number) {
  const ratio = height / width
  if (ratio > 1) return ratio < 4 / 3 ? 2000 : 2400
  return height > pt(430) && height <= pt(694) ? 1600 : 1200
}
