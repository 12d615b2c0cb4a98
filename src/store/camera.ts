import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  visualSearchFrom: '',
}

export const cameraSlice = createSlice({
  name: 'Camera',
  initialState,
  reducers: setters(initialState),
})

export const { setVisualSearchFrom } = cameraSlice.actions
