import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  prevRoute: '',
  currentRouter: '',
}

export const routerSlice = createSlice({
  name: 'Router',
  initialState,
  reducers: setters(initialState),
})

export const { setPrevRoute, setCurrentRouter } = routerSlice.actions
