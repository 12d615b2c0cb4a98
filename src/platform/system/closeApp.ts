/** Only Android lets an app close itself. */
export const closeApp: (() => void) | undefined = undefined
