import { useEffect, useRef } from 'react'
import type { UseWheel } from './useWheel.types'

export const useWheel: UseWheel = (view, onTurn) => {
  const latest = useRef(onTurn)
  latest.current = onTurn

  useEffect(() => {
    const element = view.current as unknown as HTMLElement
    const turn = (event: WheelEvent) => {
      event.preventDefault() // else the page scrolls or zooms
      const { left, top } = element.getBoundingClientRect()
      latest.current({ x: event.clientX - left, y: event.clientY - top }, event.deltaY)
    }
    element.addEventListener('wheel', turn, { passive: false })
    return () => element.removeEventListener('wheel', turn)
  }, [view])
}
