import { type RefObject, useEffect, useRef } from 'react'
import type { View } from 'react-native'
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable'
import { onTouchElsewhere } from '@/platform/input/onTouchElsewhere'

type Row = RefObject<SwipeableMethods | null>

let openRow: Row | null = null

/** One row of the whole app stands open at most, and a touch elsewhere closes it. */
export function useOnlyOpenRow(row: Row, view: RefObject<View | null>) {
  const stopListening = useRef(() => {})

  function close() {
    if (openRow === row) row.current?.close()
  }
  function opens() {
    if (openRow !== row) openRow?.current?.close()
    openRow = row
    stopListening.current()
    stopListening.current = onTouchElsewhere(view, close)
  }
  function closes() {
    stopListening.current()
    if (openRow === row) openRow = null
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: it only uses what stays the same
  useEffect(() => closes, [])

  return { close, opens, closes }
}
