import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

export const themeSlice = createSlice({
  name: 'themeSlice',
  initialState: { theme: 'light', followSystemTheme: false },
  reducers: {
    toggleTheme(state, action: PayloadAction<string>) {
      state.theme = action.payload
    },
    toggleUseSystemTheme(state, action: PayloadAction<boolean>) {
      state.followSystemTheme = action.payload
    },
  },
})

export const { toggleTheme, toggleUseSystemTheme } = themeSlice.actions
