/** Phones have none to hold back. */
export const heldKeys = {}
