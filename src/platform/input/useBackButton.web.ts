import type { UseBackButton } from './useBackButton.types'

/** A browser's button belongs to the screens. */
export const useBackButton: UseBackButton = () => {}
