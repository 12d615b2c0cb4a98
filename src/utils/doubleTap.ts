/** Milliseconds within which a second tap belongs to the first one. */
export const DOUBLE_TAP = 300
