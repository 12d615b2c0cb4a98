import type { View } from 'react-native'

/** As the `ref` of a sheet: a finger that pulls a list down from its top moves the sheet that holds the list. */
export function handOffScroll(sheet: View | null) {
  const element = sheet as unknown as HTMLElement | null
  let startedAt = 0
  let list: Element | null = null

  element?.addEventListener(
    'touchstart',
    ({ target, touches }) => {
      startedAt = touches[0]?.clientY ?? 0
      list = target as Element
      while (list && list !== element && !canScroll(list)) list = list.parentElement
    },
    { passive: true },
  )
  element?.addEventListener(
    'touchmove',
    event => {
      const isPulled = (event.touches[0]?.clientY ?? 0) > startedAt
      // else the browser would take the finger away from the sheet, for a scroll that leads nowhere
      if (isPulled && list && list.scrollTop <= 0 && event.cancelable) event.preventDefault()
    },
    { passive: false },
  )
}

const canScroll = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY)
