import { cssClass } from './cssClass'
import type { HitAreaProps } from './HitArea.types'

/** Reaches beyond the control that holds it: browsers have no `hitSlop`. */
export function HitArea({ reach }: HitAreaProps) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof reach === 'number' ? { top: reach, right: reach, bottom: reach, left: reach } : reach
  return <div className={cssClass(`position: absolute; inset: ${-top}px ${-right}px ${-bottom}px ${-left}px`)} />
}
