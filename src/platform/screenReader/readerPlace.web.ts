import { createContext } from 'react'
import type { HostInstance } from 'react-native'
import type { ReaderPlace } from './readerPlace.types'

// A browser's screen reader goes with the focus.

export const InReach = createContext(true)

export function notePress(_: HostInstance | null) {}
export function beginAnew() {}

export function useReaderPlace(_: ReaderPlace) {}
