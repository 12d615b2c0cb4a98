import { lazyPart } from '@/components/screens/lazyPart'
import type { DialogProps } from './DialogBox'
import { useOpened } from './useOpened'

const DialogBox = lazyPart(() => import('./DialogBox').then(m => m.DialogBox))

/** A box in the middle of the screen, above everything that was open before it. */
export function Dialog(props: DialogProps) {
  return useOpened(props.visible) ? <DialogBox {...props} /> : null
}
