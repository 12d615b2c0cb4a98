import type { BackButton } from './backButton.types'

/** A phone's own leaves screens already. */
export const connectBackButton: BackButton = () => {}
