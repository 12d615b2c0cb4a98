import type { View } from 'react-native'

/** A sheet that comes up again is handed over again. */
const known = new WeakSet<HTMLElement>()

/**
 * As the `ref` of what lies around a sheet or dialog: a finger moves it where the list under the finger can't scroll
 * any further. Else the browser would take the finger away, for a scroll that leads nowhere.
 */
export function handOffScroll(around: View | null) {
  const element = around as unknown as HTMLElement | null
  if (!element || known.has(element)) return
  known.add(element)
  let start: Touch | undefined
  let list: Element | null = null

  element.addEventListener(
    'touchstart',
    ({ target, touches }) => {
      start = touches[0]
      list = target as Element
      while (list && list !== element && !canScroll(list)) list = list.parentElement
      if (list === element) list = null
    },
    { passive: true },
  )
  element.addEventListener(
    'touchmove',
    event => {
      const now = event.touches[0]
      if (!start || !now || !event.cancelable) return
      const down = now.clientY - start.clientY
      const isSideways = Math.abs(now.clientX - start.clientX) > Math.abs(down)
      if (!isSideways && !(list && hasMore(list, down))) event.preventDefault()
    },
    { passive: false },
  )
}

/** How far a finger has moved when it is clear that it drags. */
export const SCROLL_BEGUN = 10

const canScroll = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY)

/** Whether a finger that moves down (or up, below 0) would bring up more of the list. */
const hasMore = ({ scrollTop, scrollHeight, clientHeight }: Element, down: number) =>
  down > 0 ? scrollTop > 0 : scrollTop + clientHeight < scrollHeight - 1
