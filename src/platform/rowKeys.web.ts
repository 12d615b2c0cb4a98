import type { KeyboardEvent } from 'react'
import type { RowKeys } from './rowKeys'

export function rowKeys({ onEnter, onMove }: RowKeys) {
  return {
    tabIndex: 0 as const,
    role: 'group' as const,
    'aria-keyshortcuts': 'Enter Alt+ArrowUp Alt+ArrowDown',
    onKeyDown: (event: KeyboardEvent) => {
      if (event.target !== event.currentTarget) return // a button in the row
      if (event.key === 'Enter') onEnter()
      if (event.altKey && event.key === 'ArrowUp') onMove(-1)
      if (event.altKey && event.key === 'ArrowDown') onMove(1)
    },
  }
}
