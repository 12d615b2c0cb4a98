import type { KeyboardEvent } from 'react'

/** A view with these lets no key press a button in it; typing goes on. */
export const heldKeys = {
  onKeyDownCapture(event: KeyboardEvent<HTMLElement>) {
    const isTyping = (event.target as HTMLElement).matches('input, textarea')
    if (isTyping || !['Enter', ' '].includes(event.key)) return
    event.preventDefault()
    event.stopPropagation()
  },
}
