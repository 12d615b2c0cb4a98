import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  serverErrorTimes: 0,
}

export const serverSlice = createSlice({
  name: 'Server',
  initialState,
  reducers: setters(initialState),
})

export const { setServerErrorTimes } = serverSlice.actions
