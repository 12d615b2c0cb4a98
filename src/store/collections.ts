import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  createIsAccordWithLimit: false,
  setAddPageSaveStatus: false,
}

export const CollectionsSlice = createSlice({
  name: 'Collections',
  initialState,
  reducers: setters(initialState),
})

export const { setCreateIsAccordWithLimit, setSetAddPageSaveStatus } = CollectionsSlice.actions
