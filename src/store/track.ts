import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { TrackEntry } from '@/types/tracking'
import { setters } from './setters'

const initialState = {
  /** Events that the tracking service has not got yet, oldest first. */
  trackData: [] as TrackEntry[],
}

export const trackSlice = createSlice({
  name: 'Track',
  initialState,
  reducers: {
    ...setters(initialState),
    addTrackEntry(state, { payload }: PayloadAction<TrackEntry>) {
      state.trackData.push(payload)
    },
  },
})

export const { addTrackEntry, setTrackData } = trackSlice.actions
