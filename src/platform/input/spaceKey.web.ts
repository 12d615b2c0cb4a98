import type { KeyboardEvent } from 'react'

export const spaceKey = {
  onKeyDownCapture(event: KeyboardEvent<HTMLElement>) {
    const { key, target, currentTarget, repeat } = event
    if (key !== ' ' || target !== currentTarget || isButton(currentTarget)) return
    event.preventDefault() // no scrolling
    if (!repeat) currentTarget.click()
  },
}

/** React Native Web presses only these, not check boxes, radio buttons and tabs. */
const isButton = (element: HTMLElement) => element.tagName === 'BUTTON' || element.getAttribute('role') === 'button'
