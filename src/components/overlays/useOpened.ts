import { useRef } from 'react'

/** True since something was first open: what nobody has opened yet costs nothing. */
export function useOpened(isOpen: boolean) {
  const wasOpened = useRef(false)
  wasOpened.current ||= isOpen
  return wasOpened.current
}
