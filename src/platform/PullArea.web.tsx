/*
 * Does the pulling in a browser with DOM listeners, for touch and mouse alike. Both feed the same
 * three steps, `begin`, `move` and `end`, which share `start` and `pulling`. A start is noted only
 * where nothing can scroll up; the first move past the slop decides whether it is a pull, and the
 * end reports a release only if it was.
 */
import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import type { PullAreaProps } from './PullArea.types'
import { swallowClick } from './swallowClick'

/** Until then a press may still be a tap or a sideways swipe. */
const SLOP = 6

export function PullArea({ pulled, onRelease, style, header, scrollView, scrollViewStyle }: PullAreaProps) {
  const area = useRef<View>(null)
  // Holds the latest callback, so the listeners can call it without being attached again on each
  // render.
  const release = useRef(onRelease)
  release.current = onRelease

  useEffect(() => {
    const element = area.current as unknown as HTMLElement
    let start: { x: number; y: number } | undefined
    let pulling = false

    function begin(target: EventTarget | null, x: number, y: number) {
      // Without a start, every move is ignored until the next press.
      start = isAtTop(target as Element, element) ? { x, y } : undefined
    }

    /** Returns whether the drag is ours. */
    function move(x: number, y: number) {
      if (!start) return false
      const down = y - start.y
      if (!pulling) {
        if (Math.hypot(x - start.x, down) < SLOP) return false
        // With 2 across and 8 down it is a pull. A drag that goes sideways or up loses its start
        // and can't turn into one later.
        pulling = down > Math.abs(x - start.x)
        if (!pulling) start = undefined
      }
      // The slop is taken off so that the content starts from 0 instead of jumping: 8 down gives
      // 2.
      if (pulling) pulled.value = Math.max(0, down - SLOP)
      return pulling
    }

    function end() {
      if (pulling) {
        swallowClick()
        release.current()
      }
      pulling = false
      start = undefined
    }

    const listening = new AbortController()
    const { signal } = listening
    element.addEventListener(
      'touchstart',
      event => {
        const [touch, second] = event.touches
        // A second finger doesn't move the start.
        if (touch && !second) begin(event.target, touch.clientX, touch.clientY)
      },
      { signal, passive: true },
    )
    // Can't be passive, since a browser ignores `preventDefault` in a passive listener.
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
    // On the window, so a drag goes on outside the area and a button let go there still ends it.
    window.addEventListener('mousemove', event => move(event.clientX, event.clientY), { signal })
    window.addEventListener('mouseup', end, { signal })
    // One signal removes all the listeners, those on the window included.
    return () => listening.abort()
  }, [pulled])

  return (
    <View ref={area} style={style}>
      {header}
      <Animated.View style={scrollViewStyle}>{scrollView}</Animated.View>
    </View>
  )
}

/** Whether nothing between the touched element and the area can still scroll up. */
function isAtTop(touched: Element | null, area: Element) {
  // A drag in a text field is left to the field, where it may select text.
  if (touched?.closest('input, textarea')) return false
  // Climbs from the touched element to the area, which isn't checked itself; a single scrolled
  // element in between, such as an inner list, rules out the pull.
  for (let element = touched; element && element !== area; element = element.parentElement) {
    if (element.scrollTop > 0) return false
  }
  return true
}
