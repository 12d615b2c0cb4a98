/** A phone has no page: its base addresses are always complete. */
export const pageOrigin = ''
