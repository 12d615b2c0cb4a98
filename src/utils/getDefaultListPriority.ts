import type { PicturePriority } from '@/types/picture'

/** Pictures at the top of a list load first. */
export function getDefaultListPriority(index?: number): PicturePriority {
  if (index === undefined || index >= 16) return 'low'
  return index < 8 ? 'high' : 'normal'
}
