import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  needFirstPop: false,
  showActivityPopVisible: false,
}

export const activityPopSlice = createSlice({
  name: 'ActivityPop',
  initialState,
  reducers: setters(initialState),
})

export const { setNeedFirstPop, setShowActivityPopVisible } = activityPopSlice.actions
