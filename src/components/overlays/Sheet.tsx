import { type ReactNode, useRef, useState } from 'react'
import { Overlay, useInSight } from './Overlay'
import { SheetPanel, type SheetPanelProps } from './SheetPanel'

export interface SheetProps extends Omit<SheetPanelProps, 'ref' | 'isAnimated'> {
  children: ReactNode
}

/** A panel that comes up from the lower edge. What it holds keeps its state while closed, but isn't drawn. */
export function Sheet({ onClose, ...panel }: SheetProps) {
  const { open, gestureEnabled = true, closeOnTouchBackdrop = true } = panel
  const closePanel = useRef<() => void>(null)
  const isInSight = useInSight()

  // drawn until it has gone down
  const [isPresent, setIsPresent] = useState(open)
  if (open && !isPresent) setIsPresent(true)

  return (
    <Overlay
      modal={open}
      closed={!isPresent}
      onBack={gestureEnabled || closeOnTouchBackdrop ? () => closePanel.current?.() : undefined}
    >
      <SheetPanel
        {...panel}
        ref={closePanel}
        isAnimated={isInSight}
        onClose={() => {
          setIsPresent(false)
          onClose?.()
        }}
      />
    </Overlay>
  )
}
