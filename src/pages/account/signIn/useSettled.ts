import { useEffect, useState } from 'react'

/** Follows a text once it has not changed for half a second. */
export function useSettled(text: string) {
  const [settled, setSettled] = useState(text)

  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), 500)
    return () => clearTimeout(timer)
  }, [text])

  return settled
}
