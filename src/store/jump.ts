import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  /** 1 while a link is being opened; another one has to wait. */
  jumpTimes: 0,
}

export const jumpSlice = createSlice({
  name: 'Jump',
  initialState,
  reducers: setters(initialState),
})

export const { setJumpTimes } = jumpSlice.actions
