import type { SpokenButtonsProps } from './SpokenButtons.types'

/** In a browser they can be reached wherever they are. */
export function SpokenButtons(_: SpokenButtonsProps) {
  return null
}
