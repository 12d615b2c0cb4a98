import { createContext, useContext } from 'react'
import type { FeedEntry } from '@/types/feed'

/** What the editor does with an entry that stands at a place of the shop. */
type TileAction = (entry: FeedEntry, index: number) => void

export interface TileActions {
  /** Whether a collection shows, and not the whole shop. */
  inCollection: boolean
  open: TileAction
  /** Opens what can be done with it: sharing, pinning, deleting. */
  manage: TileAction
  addProducts: TileAction
}

const nothing = () => {}
export const TileActionsContext = createContext<TileActions>({
  inCollection: false,
  open: nothing,
  manage: nothing,
  addProducts: nothing,
})
export const useTileActions = () => useContext(TileActionsContext)
