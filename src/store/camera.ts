import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  visualSearchFrom: '',
  /** The creator has closed the scan: the picture search opens no results. */
  isStopJump: false,
}

export const cameraSlice = createSlice({
  name: 'Camera',
  initialState,
  reducers: setters(initialState),
})

export const { setIsStopJump, setVisualSearchFrom } = cameraSlice.actions
