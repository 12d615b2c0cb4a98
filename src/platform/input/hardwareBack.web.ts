/** The browser's own back button leads back in an embedded page already. */
export const onHardwareBack = (_goBack: () => void) => () => {}
