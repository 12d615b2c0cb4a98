import { type AlertOptions, showAlert } from './showAlert'

interface NoticeOptions extends Pick<AlertOptions, 'title' | 'desc' | 'onOk'> {
  okText?: string
}

interface QuestionOptions extends NoticeOptions, Pick<AlertOptions, 'onCancel' | 'cancelableOptions'> {
  cancelText?: string
}

/** A system alert that asks: one button to cancel, one to go on. */
export function showModal({ onCancel, onOk, cancelText, okText, ...alert }: QuestionOptions) {
  showAlert({
    ...alert,
    buttonOptions: [
      { text: cancelText || 'Cancel', style: 'cancel', onPress: onCancel },
      { text: okText || 'Log in', onPress: onOk },
    ],
  })
}

/** A system alert that tells something. */
export function showNoCancelModal({ title, desc, onOk, okText }: NoticeOptions) {
  showAlert({ title, desc, buttonOptions: [{ text: okText || 'Log in', onPress: onOk }] })
}
