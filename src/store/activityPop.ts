import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  needFirstPop: false,
  /** Of the referral activity; -1 until it is known. */
  runtimeStatus: -1,
  showActivityPopVisible: false,
}

export const activityPopSlice = createSlice({
  name: 'ActivityPop',
  initialState,
  reducers: setters(initialState),
})

export const { setNeedFirstPop, setShowActivityPopVisible } = activityPopSlice.actions
