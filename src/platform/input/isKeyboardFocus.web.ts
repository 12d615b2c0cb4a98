import type { FocusEvent } from 'react-native'

/** Whether a keyboard brought the focus there, or a layer that was closed by one gave it back. */
export const isKeyboardFocus = ({ target }: FocusEvent) => (target as unknown as Element).matches(':focus-visible')
