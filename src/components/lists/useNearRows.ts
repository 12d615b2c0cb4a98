import { type Ref, startTransition, useEffect, useImperativeHandle, useState } from 'react'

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
  /** After a jump the window is filled first. */
  const [surroundedStep, setSurroundedStep] = useState<number>()
  /** It stays drawn wherever the list scrolls, for a keyboard that would lose its place. */
  const [focused, setFocused] = useState<number>()
  // Between the frames: rows that are drawn at once make one late.
  useImperativeHandle(ref, () => ({ follow: offset => startTransition(() => setStep(Math.floor(offset / STEP))) }), [])
  useEffect(() => startTransition(() => setSurroundedStep(step)), [step])

  const around = (place: number, margin: number) => {
    const top = place * STEP - headerHeight
    const { first, end } = between(top - margin, top + STEP + viewport + margin)
    return Array.from({ length: end - first }, (_, position) => first + position)
  }
  const drawn = new Set(around(step, 0))
  if (surroundedStep !== undefined)
    for (const position of around(surroundedStep, renderAheadOffset)) drawn.add(position)
  if (focused !== undefined && focused < count) drawn.add(focused)
  return { drawn: [...drawn].sort((one, other) => one - other), setFocused }
}
