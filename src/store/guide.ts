import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  guidePopId: '',
  showGuidePopVisible: false,
  fetchingGuide: false,
}

export const guideSlice = createSlice({
  name: 'Guide',
  initialState,
  reducers: setters(initialState),
})
