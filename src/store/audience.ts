import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  currentPosition: 'INSTAGRAM' as 'INSTAGRAM' | 'TIKTOK',
  data: {} as object,
  fetchingData: false,
  isNotInitTabs: false,
}

export const audienceSlice = createSlice({ name: 'Audience', initialState, reducers: setters(initialState) })
