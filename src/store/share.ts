import { createSlice } from '@reduxjs/toolkit'
import type { ShareCard } from '@/types/share'
import { setters } from './setters'

const initialState = {
  /** The card on screen; empty while there is none. */
  shareCard: { width: 0, height: 0, subWidth: 0, subHeight: 0, url: '' } as Partial<ShareCard>,
  fetchingShareImg: false,
}

export const shareSlice = createSlice({
  name: 'Share',
  initialState,
  reducers: setters(initialState),
})

export const { setFetchingShareImg, setShareCard } = shareSlice.actions
