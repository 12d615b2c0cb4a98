import type { HitAreaProps } from './HitArea.types'

/** Phones know `hitSlop`; only a browser needs a view for it. */
export function HitArea(_: HitAreaProps) {
  return null
}
