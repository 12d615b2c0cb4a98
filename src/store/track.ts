import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { TrackEntry } from '@/types/tracking'
import { setters } from './setters'

/** The service may refuse for days. */
const MOST = 1000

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
      if (state.trackData.length > MOST) state.trackData.shift()
    },
  },
})

export const { addTrackEntry, setTrackData } = trackSlice.actions
