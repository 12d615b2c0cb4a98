import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  gestureEnabled: true,
}

export const navigationoptionSlice = createSlice({
  name: 'navigationoption',
  initialState,
  reducers: setters(initialState),
})

export const { setGestureEnabled } = navigationoptionSlice.actions
