import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { ConvertAnswer } from '@/types/product'
import { setters } from './setters'

const noAnswer = {
  /** What the address of the open shop page has turned into. */
  convertData: {} as Partial<ConvertAnswer>,
  convertDataDone: false,
}

const initialState = {
  ...noAnswer,
  fetchingConvert: false,
  /** Asks the open shop page to load again; the page lowers it. */
  refreshConvertWebview: false,
}

const { setRefreshConvertWebview, ...otherSetters } = setters(initialState)

export const convertSlice = createSlice({
  name: 'Convert',
  initialState,
  reducers: {
    ...otherSetters,
    refreshConvertWebview: setRefreshConvertWebview,
    setConvertData(state, { payload }: PayloadAction<ConvertAnswer>) {
      state.convertData = payload
      state.convertDataDone = true
    },
    resetConvertData: state => ({ ...state, ...noAnswer }),
  },
})

export const { refreshConvertWebview, resetConvertData, setConvertData, setFetchingConvert } = convertSlice.actions
