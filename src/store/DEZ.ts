import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  dezSelfData: {},
  /** The DEZ address being typed. */
  DEZValue: '',
}

export const DEZSlice = createSlice({
  name: 'DEZ',
  initialState,
  reducers: {
    ...setters(initialState),
    clearDezSelfData(state) {
      state.dezSelfData = {}
    },
  },
})

export const { clearDezSelfData, setDEZValue } = DEZSlice.actions
