import { createContext, useContext, useEffect, useEffectEvent, useRef } from 'react'
import { AccessibilityInfo, type HostInstance, TextInput } from 'react-native'
import type { ReaderPlace } from './readerPlace.types'

/** By then what has come up or gone stands still. */
const AT_REST = 500

/** Whether no layer above takes the screen reader. */
export const InReach = createContext(true)

/** A layer or screen. */
interface Place {
  /** No phone tells where its reader is, but what was pressed last it had just read. */
  pressed: HostInstance | null
  /** There was nothing yet to lead the reader to. */
  isAstray: boolean
  leadSoon: () => void
}

/** The one that the reader is in. */
let current: Place | undefined

export const placeInReach = () => current

export function notePress(view: HostInstance | null) {
  if (current) Object.assign(current, { pressed: view, isAstray: false })
}

/** To be called when a layer or screen shows something else: a reader whose place went with the rest begins anew. */
export const beginAnew = () => current?.leadSoon()

/** Leads the reader to the start of a layer or screen that opens, and back to what she pressed in it once nothing covers it. */
export function useReaderPlace({ isOpen = true, isInFront = true, start }: ReaderPlace) {
  const inReach = useContext(InReach) && isInFront
  const place = useRef<Place>({ pressed: null, isAstray: true, leadSoon() {} }).current

  const lead = useEffectEvent((fieldBefore: HostInstance | null) => {
    const isGone = place.pressed?.isConnected === false // a row that was deleted
    if (!isGone && !place.isAstray) return
    if (isGone) place.pressed = null
    const view = place.pressed ?? start()
    place.isAstray = !view
    const field = TextInput.State.currentlyFocusedInput()
    // the reader follows the keyboard by itself
    const isTyping = field && field !== fieldBefore
    if (view && !isTyping) AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: forgets at each opening
  useEffect(() => {
    place.pressed = null
  }, [isOpen])
  useEffect(() => {
    if (!inReach) return
    let timer: ReturnType<typeof setTimeout> | undefined
    let fieldBefore: HostInstance | null = null
    place.isAstray = true
    place.leadSoon = () => {
      // Android's Back puts the keyboard away, but leaves its field the focus, also below another screen.
      if (!timer) fieldBefore = TextInput.State.currentlyFocusedInput()
      clearTimeout(timer)
      timer = setTimeout(() => {
        timer = undefined
        lead(fieldBefore)
      }, AT_REST)
    }
    current = place
    beginAnew()
    return () => {
      clearTimeout(timer)
      if (current === place) current = undefined
    }
  }, [inReach, place])
}
