import type { ProtectedStore } from './protectedStore.types'

/** A browser has none: secrets stay in the saved state there. */
export const protectedStore: ProtectedStore | undefined = undefined
