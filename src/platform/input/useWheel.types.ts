import type { RefObject } from 'react'
import type { View } from 'react-native'

/** Calls back with the place on the view and the way that a mouse's wheel has turned, or two fingers on a trackpad. */
export type UseWheel = (
  view: RefObject<View | null>,
  onTurn: (at: { x: number; y: number }, way: number) => void,
) => void
