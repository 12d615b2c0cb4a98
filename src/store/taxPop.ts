import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  /** The pop-up may show in this run. */
  showTaxPopVisible: false,
  /** The service asks this creator for a tax document. */
  envelopeAlert: false,
  /** Milliseconds as text; until then the pop-up stays closed. */
  showTaxPopTime: '',
}

export const taxPopSlice = createSlice({
  name: 'TaxPop',
  initialState,
  reducers: setters(initialState),
})

export const { setEnvelopeAlert, setShowTaxPopTime, setShowTaxPopVisible } = taxPopSlice.actions
