import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const dataPostsSlice = createSlice({
  name: 'DataPosts',
  initialState,
  reducers: {},
})
