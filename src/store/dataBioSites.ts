import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = { metricsData: {} as object, fetchingMetricsUserCore: false }

export const dataBioSitesSlice = createSlice({ name: 'DataBioSites', initialState, reducers: setters(initialState) })
