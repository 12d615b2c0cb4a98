import { showAlert } from './showAlert'

interface ModalOptions {
  title?: string
  desc?: string
  onOk?: () => void
  okText?: string
}

/** A system alert that asks: one button to cancel, one to go on. */
export function showModal({
  title,
  desc,
  onCancel,
  onOk,
  cancelText,
  okText,
}: ModalOptions & { onCancel?: () => void; cancelText?: string }) {
  showAlert({
    title,
    desc,
    buttonOptions: [
      { text: cancelText || 'Cancel', style: 'cancel', onPress: onCancel },
      { text: okText || 'Log in', onPress: onOk },
    ],
  })
}

/** A system alert that tells something. */
export function showNoCancelModal({ title, desc, onOk, okText }: ModalOptions) {
  showAlert({ title, desc, buttonOptions: [{ text: okText || 'Log in', onPress: onOk }] })
}
