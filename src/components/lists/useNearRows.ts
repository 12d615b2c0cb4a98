import { type Ref, startTransition, useImperativeHandle, useState } from 'react'

/** How far a list scrolls before it draws further rows: few at a time keep every frame short. */
const STEP = 120

export interface RowsHandle {
  /** Tells how far the list has scrolled. */
  follow: (offset: number) => void
}

interface Places {
  count: number
  /** The rows between two heights: the first one, and the one after the last. */
  between: (top: number, bottom: number) => { first: number; end: number }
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
  const [step, setStep] = useState(0)
  /** It stays drawn wherever the list scrolls, for a keyboard that would lose its place. */
  const [focused, setFocused] = useState<number>()
  // Between the frames: rows that are drawn at once make one late.
  useImperativeHandle(ref, () => ({ follow: offset => startTransition(() => setStep(Math.floor(offset / STEP))) }), [])

  const top = step * STEP - headerHeight
  const { first, end } = between(top - renderAheadOffset, top + STEP + viewport + renderAheadOffset)
  const drawn = Array.from({ length: end - first }, (_, position) => first + position)
  const kept = focused ?? first
  if (kept < first) drawn.unshift(kept)
  if (kept >= end && kept < count) drawn.push(kept)
  return { drawn, setFocused }
}
