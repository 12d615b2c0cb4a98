import { createContext, useContext, useEffect, useEffectEvent, useRef } from 'react'
import { AccessibilityInfo, type HostInstance, TextInput } from 'react-native'
import type { ReaderPlace } from './readerPlace.types'

/** By then what has come up or gone stands still. */
const AT_REST = 500

/** Whether no layer above takes the screen reader. */
export const InReach = createContext(true)

/** No phone tells where its reader is, but what was pressed last it had just read. */
let pressed: HostInstance | null = null

export function notePress(view: HostInstance | null) {
  pressed = view
}

/** Leads the reader to the start of a layer or screen that opens, and back to what she pressed in it once nothing covers it. */
export function useReaderPlace({ isOpen = true, isInFront = true, start }: ReaderPlace) {
  const inReach = useContext(InReach) && isInFront
  const left = useRef<HostInstance | null>(null)

  const lead = useEffectEvent((fieldBefore: HostInstance | null) => {
    const isGone = left.current?.isConnected === false // a row that was deleted
    const view = isGone ? start() : (left.current ?? start())
    const field = TextInput.State.currentlyFocusedInput()
    // the reader follows the keyboard by itself
    const isTyping = field && field !== fieldBefore
    if (view && !isTyping) AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: forgets at each opening
  useEffect(() => {
    left.current = null
  }, [isOpen])
  useEffect(() => {
    if (!inReach) return
    // Android's Back puts the keyboard away, but leaves its field the focus, also below another screen.
    const timer = setTimeout(lead, AT_REST, TextInput.State.currentlyFocusedInput())
    return () => {
      clearTimeout(timer)
      left.current = pressed ?? left.current // covered again before she pressed anything
      pressed = null
    }
  }, [inReach])
}
