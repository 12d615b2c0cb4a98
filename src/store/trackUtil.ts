import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  /** The running tracking session; empty opens a new one with the next event. */
  localTrackDta: {} as Record<string, unknown>,
  localpvid: '',
  locallastpvid: '',
}

export const trackUtilSlice = createSlice({
  name: 'TrackUtil',
  initialState,
  reducers: setters(initialState),
})

export const { setLocallastpvid, setLocalpvid, setLocalTrackDta } = trackUtilSlice.actions
