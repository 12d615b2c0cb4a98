import { type ReactNode, useRef, useState } from 'react'
import { Gesture } from 'react-native-gesture-handler'
import { makeMutable } from 'react-native-reanimated'
import { whenIdle } from '@/utils/whenIdle'
import { Overlay, useInSight } from './Overlay'
import { SheetPanel, type SheetPanelProps } from './SheetPanel'

// What moves a sheet takes a moment to start: it does so before the first tap that opens one.
whenIdle(() => void [Gesture, makeMutable])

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
