import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { swallowClick } from '@/platform/input/swallowClick'
import { type PullAreaProps, RESISTANCE } from './PullArea.types'

/** Until then a press may still be a tap or a sideways swipe. */
const SLOP = 6
const GLIDE = 300

export function PullArea({ header, headerHeight, top, isHeld, onRelease, style, scrollView }: PullAreaProps) {
  const area = useRef<View>(null)
  const content = useRef<View>(null)
  const [headerShows, setHeaderShows] = useState(isHeld)
  const held = isHeld ? headerHeight : 0

  const latest = useRef({ held, headerHeight, onRelease })
  latest.current = { held, headerHeight, onRelease }

  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined)
  /** Past React, which would draw the whole list anew at every step of the finger. */
  const moveTo = useRef((offset: number, duration = 0) => {
    clearTimeout(hiding.current)
    if (!offset) hiding.current = setTimeout(() => setHeaderShows(false), duration)
    const { style } = content.current as unknown as HTMLElement
    style.transition = `transform ${duration}ms`
    style.transform = offset ? `translateY(${offset}px)` : ''
  }).current

  useEffect(() => {
    if (held) setHeaderShows(true)
    moveTo(held, GLIDE)
  }, [held, moveTo])

  useEffect(() => {
    const element = area.current as unknown as HTMLElement
    let start: { x: number; y: number } | undefined
    let pulled = 0

    function begin(target: EventTarget | null, x: number, y: number) {
      start = isAtTop(target as Element, element) ? { x, y } : undefined
    }

    /** Returns whether the drag is ours. */
    function move(x: number, y: number) {
      if (!start) return false
      const down = y - start.y
      if (!pulled) {
        if (Math.hypot(x - start.x, down) < SLOP) return false
        if (down <= Math.abs(x - start.x)) {
          start = undefined
          return false
        }
        setHeaderShows(true)
      }
      pulled = Math.max(1, down - SLOP)
      moveTo(latest.current.held + pulled * RESISTANCE)
      return true
    }

    function end() {
      if (pulled) {
        const { held, headerHeight, onRelease } = latest.current
        const isFar = held + pulled * RESISTANCE >= headerHeight
        swallowClick()
        moveTo(isFar ? headerHeight : held, GLIDE)
        onRelease(isFar)
      }
      pulled = 0
      start = undefined
    }

    const listening = new AbortController()
    const { signal } = listening
    element.addEventListener(
      'touchstart',
      event => {
        const [touch, second] = event.touches
        if (touch && !second) begin(event.target, touch.clientX, touch.clientY)
      },
      { signal, passive: true },
    )
    element.addEventListener(
      'touchmove',
      event => {
        const touch = event.touches[0]
        // keeps the browser from scrolling, or from reloading the page
        if (touch && move(touch.clientX, touch.clientY) && event.cancelable) event.preventDefault()
      },
      { signal, passive: false },
    )
    element.addEventListener('touchend', end, { signal })
    element.addEventListener('touchcancel', end, { signal })

    element.addEventListener(
      'mousedown',
      event => {
        if (event.button === 0) begin(event.target, event.clientX, event.clientY)
      },
      { signal },
    )
    window.addEventListener('mousemove', event => move(event.clientX, event.clientY), { signal })
    window.addEventListener('mouseup', end, { signal })

    return () => {
      listening.abort()
      clearTimeout(hiding.current)
    }
  }, [moveTo])

  return (
    <View ref={area} style={[style, styles.area]}>
      <View ref={content} style={styles.content}>
        <View style={[styles.header, { top: top - headerHeight, height: headerHeight }]}>{headerShows && header}</View>
        {scrollView}
      </View>
    </View>
  )
}

/** Whether nothing between the touched element and the area can still scroll up. */
function isAtTop(touched: Element | null, area: Element) {
  if (touched?.closest('input, textarea')) return false
  for (let element = touched; element && element !== area; element = element.parentElement) {
    if (element.scrollTop > 0) return false
  }
  return true
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  content: { flex: 1 },
  header: { position: 'absolute', left: 0, right: 0, alignItems: 'center', justifyContent: 'center' },
})
