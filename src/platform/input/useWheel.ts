import type { UseWheel } from './useWheel.types'

/** Phones have none. */
export const useWheel: UseWheel = () => {}
