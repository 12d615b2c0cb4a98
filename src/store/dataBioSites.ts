import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const dataBioSitesSlice = createSlice({
  name: 'DataBioSites',
  initialState,
  reducers: {},
})
