import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { ListExposureItem, PushInfoItem, TrackSession } from '@/types/tracking'
import { setters } from './setters'

/** Of rows that no service has taken. */
const MOST = 1000

const initialState = {
  /** Rows that lists have shown since the last delivery. */
  listTrackPending: [] as ListExposureItem[],
  /** Keys of the rows already reported since their list was opened. */
  trackMap: {} as Record<string, true>,
  /** The running tracking session; empty opens a new one with the next event. */
  localTrackDta: {} as Partial<TrackSession>,
  /** Ids of the page on screen and of the one before it. */
  localpvid: '',
  locallastpvid: '',
  pushInfoTrackPending: [] as PushInfoItem[],
  pushInfoTrackMap: {} as Record<string, string>,
}

export const trackUtilSlice = createSlice({
  name: 'TrackUtil',
  initialState,
  reducers: {
    ...setters(initialState),
    addListTrackPending(state, { payload }: PayloadAction<ListExposureItem[]>) {
      for (const row of payload) {
        if (state.trackMap[row.viewableItemKey]) continue
        state.trackMap[row.viewableItemKey] = true
        state.listTrackPending.push(row)
      }
      state.listTrackPending = state.listTrackPending.slice(-MOST)
    },
    /** For lists that open, close or load afresh: every row counts as unseen again. */
    resetListTrackMapAndPending(state) {
      state.listTrackPending = []
      state.trackMap = {}
    },
  },
})

export const {
  addListTrackPending,
  resetListTrackMapAndPending,
  setListTrackPending,
  setLocallastpvid,
  setLocalpvid,
  setLocalTrackDta,
  setPushInfoTrackMap,
  setPushInfoTrackPending,
} = trackUtilSlice.actions
