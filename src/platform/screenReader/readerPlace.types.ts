import type { HostInstance } from 'react-native'

export interface ReaderPlace {
  /** A layer that closes forgets where the reader was. */
  isOpen?: boolean
  /** No other screen covers it. */
  isInFront?: boolean
  /** Where the reader begins. */
  start: () => HostInstance | null | undefined
}
