/** Whether a browser lacks some of the app's code, since a newer release has taken its place. A phone has it all. */
export const newRelease = { isOut: false }
