import { type Ref, startTransition, useEffect, useImperativeHandle, useRef, useState } from 'react'

/** How far a list scrolls before it draws further rows. */
const STEP = 120
/** No more than these are drawn for one frame: it would come late. */
const BATCH = 8
/** Those that can't be seen yet have time: the part of them that is drawn for one frame. */
const UNSEEN_PART = 1 / 4

export interface RowsHandle {
  /** Tells how far the list has scrolled. */
  follow: (offset: number) => void
}

/** The positions of some rows, and of the one after them. */
interface Range {
  first: number
  end: number
}

interface Places {
  count: number
  /** The rows between two heights. */
  between: (top: number, bottom: number) => Range
  viewport: number
  /** How much is drawn beyond the window, to both sides. */
  renderAheadOffset: number
  /** What lies above the rows. */
  headerHeight?: number
}

/** The positions of a long list's rows near the window: only these are drawn. Tell it when one gets the focus. */
export function useNearRows(
  ref: Ref<RowsHandle>,
  { count, between, viewport, renderAheadOffset, headerHeight = 0 }: Places,
) {
  const step = useRef(0)
  /** One batch nearer to what is wanted around the window. */
  const approach = (drawn: Range) => {
    const top = step.current * STEP - headerHeight
    const wanted = between(top - renderAheadOffset, top + STEP + viewport + renderAheadOffset)
    const next = nextBatch(drawn, wanted, between(top, top + STEP + viewport))
    return next.first === drawn.first && next.end === drawn.end ? drawn : next
  }
  const [range, setRange] = useState(() => approach({ first: 0, end: 0 }))

  /** It stays drawn wherever the list scrolls, for a keyboard that would lose its place. */
  const [focused, setFocused] = useState<number>()
  useImperativeHandle(ref, () => ({
    follow(offset) {
      const next = Math.floor(offset / STEP)
      if (next === step.current) return
      step.current = next
      startTransition(() => setRange(approach))
    },
  }))
  useEffect(() => {
    if (approach(range) === range) return
    const frame = requestAnimationFrame(() => startTransition(() => setRange(approach)))
    return () => cancelAnimationFrame(frame)
  })

  const end = Math.min(range.end, count)
  const drawn = Array.from({ length: Math.max(end - range.first, 0) }, (_, position) => range.first + position)
  if (focused !== undefined && focused < range.first) drawn.unshift(focused)
  if (focused !== undefined && focused >= end && focused < count) drawn.push(focused)
  return { drawn, setFocused }
}

/** First come the rows in the window, from the one at its top, then those below it, then those above. */
export function nextBatch(drawn: Range, wanted: Range, seen: Range): Range {
  let first = Math.max(drawn.first, wanted.first)
  let end = Math.min(drawn.end, wanted.end)
  if (first >= end) first = end = Math.min(Math.max(seen.first, wanted.first), wanted.end)

  let room = BATCH
  const take = (rows: number) => {
    const taken = Math.min(Math.max(rows, 0), room)
    room -= taken
    return taken
  }
  first -= take(first - Math.max(seen.first, wanted.first))
  end += take(Math.min(seen.end, wanted.end) - end)
  const missing = wanted.end - end + first - wanted.first
  room = Math.min(room, Math.ceil(missing * UNSEEN_PART))
  end += take(wanted.end - end)
  first -= take(first - wanted.first)
  return { first, end }
}
