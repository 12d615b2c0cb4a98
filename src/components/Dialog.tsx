import { DialogBox, type DialogProps } from './DialogBox'
import { useOpened } from './useOpened'

/** A box in the middle of the screen, above everything that was open before it. */
export function Dialog(props: DialogProps) {
  return useOpened(props.visible) ? <DialogBox {...props} /> : null
}
