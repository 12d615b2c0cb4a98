let count = 1000

/** Ids name their kind, so that a mixed-up one is noticed. */
export const newId = (kind: string) => `${kind}-${++count}`
