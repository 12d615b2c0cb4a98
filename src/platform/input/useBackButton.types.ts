/** Lets the phone's back button call `onBack`, as long as there is one and the screen is in front, instead of leaving the screen. */
export type UseBackButton = (onBack: (() => void) | undefined) => void
