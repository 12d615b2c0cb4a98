import type { ReactNode } from 'react'
import type { ViewProps } from 'react-native'

export interface LayerNameProps {
  name: string
  isOpen?: boolean
  /** What the layer holds. */
  children: ReactNode
}

/** Spread on the box of a layer: browsers have its name there. */
export type LayerRole = (name: string, role?: 'dialog' | 'alertdialog') => ViewProps
