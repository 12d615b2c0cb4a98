import { createContext, useContext, useEffect, useEffectEvent, useRef } from 'react'
import { AccessibilityInfo, type HostInstance, TextInput } from 'react-native'
import type { ReaderPlace } from './readerPlace.types'

/** By then what has come up or gone stands still. */
const AT_REST = 500

/** Whether no layer above takes the screen reader. */
export const InReach = createContext(true)

/** No phone tells where its reader is, but what was pressed last it had just read. */
let pressed: HostInstance | null = null
/** The layer or screen in reach has had nothing yet to lead the reader to. */
let isAstray = false
let leadSoon: (() => void) | undefined

export function notePress(view: HostInstance | null) {
  pressed = view
  isAstray = false
}

/** To be called when a layer or screen shows something else: a reader whose place went with the rest begins anew. */
export function beginAnew() {
  leadSoon?.()
}

/** Tells one layer or screen from the next. */
export const placeInReach = () => leadSoon

/** Leads the reader to the start of a layer or screen that opens, and back to what she pressed in it once nothing covers it. */
export function useReaderPlace({ isOpen = true, isInFront = true, start }: ReaderPlace) {
  const inReach = useContext(InReach) && isInFront
  const left = useRef<HostInstance | null>(null)

  const lead = useEffectEvent((fieldBefore: HostInstance | null) => {
    if (pressed?.isConnected === false) {
      pressed = null
      left.current = null
    } else if (!isAstray) return
    const isGone = left.current?.isConnected === false // a row that was deleted
    const view = isGone ? start() : (left.current ?? start())
    isAstray = !view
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
    let timer: ReturnType<typeof setTimeout> | undefined
    let fieldBefore: HostInstance | null = null
    const leadHere = () => {
      // Android's Back puts the keyboard away, but leaves its field the focus, also below another screen.
      if (!timer) fieldBefore = TextInput.State.currentlyFocusedInput()
      clearTimeout(timer)
      timer = setTimeout(() => {
        timer = undefined
        lead(fieldBefore)
      }, AT_REST)
    }
    isAstray = true
    leadSoon = leadHere
    leadHere()
    return () => {
      clearTimeout(timer)
      if (leadSoon === leadHere) leadSoon = undefined
      left.current = pressed ?? left.current // covered again before she pressed anything
      pressed = null
    }
  }, [inReach])
}
