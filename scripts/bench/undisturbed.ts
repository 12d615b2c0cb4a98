/**
 * What a time would be on a computer with nothing else to do: others only ever make it longer, often twofold, so that a
 * median told more of them than of the app.
 */
export const undisturbed = (times: number[]) => Math.min(...times)
