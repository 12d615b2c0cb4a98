import type { Id } from './common'

/** A lesson of the bootcamp. */
export interface CreatorCenterItem {
  id: Id
  image: {
    originalUrl: string
    mediumUrl: string
    largeUrl: { android: { value: string[] } }
  }
}
