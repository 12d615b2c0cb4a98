import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  /** What the products of the chosen category differ in: each gets a tab on the filter screen. */
  AttributeList: [] as { key: string; values: string[] }[],
}

export const filterAttributeSlice = createSlice({
  name: 'filterAttribute',
  initialState,
  reducers: setters(initialState),
})

export const { setAttributeList } = filterAttributeSlice.actions
