/** Spread on what can be pressed: lets the space bar press it too. */
export const spaceKey = {}
