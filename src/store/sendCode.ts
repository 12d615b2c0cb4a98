import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  signUpcodeTimeStamp: 0,
}

export const sendCodeSlice = createSlice({
  name: 'SendCode',
  initialState,
  reducers: setters(initialState),
})

export const { setSignUpcodeTimeStamp } = sendCodeSlice.actions
