import { createSlice } from '@reduxjs/toolkit'
import type { TimeZoneEntry } from '@/types/template'
import { setters } from './setters'

const initialState = {
  /** The last good list: without it no time of a link or of the redirect can be told. */
  timeZoneList: [] as TimeZoneEntry[],
  fetchingTimeZoneData: false,
}

export const addLinkSlice = createSlice({
  name: 'AddLink',
  initialState,
  reducers: setters(initialState),
})

export const { setFetchingTimeZoneData, setTimeZoneList } = addLinkSlice.actions
