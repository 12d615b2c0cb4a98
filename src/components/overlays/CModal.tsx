import type { ComponentProps } from 'react'
import { Dialog } from './Dialog'
import type { DialogProps } from './DialogBox'
import { DialogCard } from './DialogCard'
import { wayOut } from './wayOut'

interface CModalProps
  extends ComponentProps<typeof DialogCard>,
    Pick<DialogProps, 'slideFrom' | 'swipeDirection' | 'onSwipeOut'> {
  isVisible: boolean
  width?: number
  /** Barely darkens what lies below, as over a sheet. */
  isView?: boolean
}

/** A title, a message and buttons. Touches beside it don't close it. */
export function CModal({ isVisible, width, isView, slideFrom, swipeDirection, onSwipeOut, ...card }: CModalProps) {
  return (
    <Dialog
      visible={isVisible}
      accessibilityLabel={card.title || undefined}
      overlayColor={isView ? 'rgba(0,0,0,0.1)' : undefined}
      slideFrom={slideFrom}
      swipeDirection={swipeDirection}
      onSwipeOut={onSwipeOut}
      onBack={wayOut(card.btns ?? [])?.onPress}
      style={{ width }}
    >
      <DialogCard {...card} />
    </Dialog>
  )
}
