import { createContext, useContext } from 'react'
import type { PageChange } from '@/actions/bio/editor'

/** Shows a change on the page without making it; nothing takes it off again. */
export type TryOn = (change?: PageChange) => void

export const TryOnContext = createContext<TryOn>(() => {})
export const useTryOn = () => useContext(TryOnContext)
