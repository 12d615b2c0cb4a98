import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

export type Period = '7' | '30' | 'custom'

const initialState = {
  /** Moments on the first and the last day of the range, in milliseconds. */
  beginDate: 0,
  endDate: 0,
  period: '30' as Period,
  /** The platforms that brought anything in the range, such as "SocialTikTok". */
  socialType: [] as string[],
  /** The chosen ones, or "SocialAll". Every new list asks for the figures again. */
  socialTypeChecks: [] as string[],
  fetchingDataSociaType: false,
  /** The platforms held are those of an earlier range, if any. */
  hasSocialTypeFailed: false,
}

export const dataSlice = createSlice({
  name: 'dataSlice',
  initialState,
  reducers: {
    ...setters(initialState),
    setRange: (state, { payload }: { payload: Partial<typeof initialState> }) => ({ ...state, ...payload }),
  },
})

export const { setFetchingDataSociaType, setHasSocialTypeFailed, setRange, setSocialType, setSocialTypeChecks } =
  dataSlice.actions
