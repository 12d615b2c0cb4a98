import { createSlice } from '@reduxjs/toolkit'
import type { BioRedirectRecord } from '@/types/redirect'
import type { TimeZoneEntry } from '@/types/template'
import type { RedirectStatus } from '@/utils/redirectStatus'
import { setters } from './setters'

const initialState = {
  /** The last good list: without it no time of a link or of the redirect can be told. */
  timeZoneList: [] as TimeZoneEntry[],
  fetchingTimeZoneData: false,
  /** Where all visitors of the page are sent, now or soon, as the service has it. */
  linkRedirectData: undefined as (BioRedirectRecord & { status: RedirectStatus }) | undefined,
}

export const addLinkSlice = createSlice({
  name: 'AddLink',
  initialState,
  reducers: setters(initialState),
})

export const { setFetchingTimeZoneData, setLinkRedirectData, setTimeZoneList } = addLinkSlice.actions
