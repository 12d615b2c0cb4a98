import type { FocusEvent, KeyboardEvent } from 'react'
import type { MoveRow } from './rowKeys'

export function rowKeys(move: MoveRow) {
  return {
    tabIndex: 0 as const,
    role: 'group' as const,
    'aria-keyshortcuts': 'Enter Alt+ArrowUp Alt+ArrowDown',
    // screen readers call a group only by its label: here, by what it shows
    onFocus: ({ currentTarget }: FocusEvent<HTMLElement>) =>
      currentTarget.setAttribute('aria-label', currentTarget.textContent ?? ''),
    onKeyDown: (event: KeyboardEvent) => {
      if (event.target !== event.currentTarget || !event.altKey) return // a button in the row
      if (event.key === 'ArrowUp') move(-1)
      if (event.key === 'ArrowDown') move(1)
    },
  }
}
