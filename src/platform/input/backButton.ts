import type { ConnectBackButton, OnBack } from './backButton.types'
import { onHardwareBack } from './hardwareBack'

/** A phone's own leaves screens already. */
export const connectBackButton: ConnectBackButton = () => {}

export const onBack: OnBack = onHardwareBack
