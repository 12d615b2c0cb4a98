import type { KeyboardEvent } from 'react'
import type { MoveRow } from './rowKeys'

export function rowKeys(move: MoveRow) {
  return {
    tabIndex: 0 as const,
    role: 'group' as const,
    'aria-keyshortcuts': 'Enter Alt+ArrowUp Alt+ArrowDown',
    onKeyDown: (event: KeyboardEvent) => {
      if (event.target !== event.currentTarget || !event.altKey) return // a button in the row
      if (event.key === 'ArrowUp') move(-1)
      if (event.key === 'ArrowDown') move(1)
    },
  }
}
