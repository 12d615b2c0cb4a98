import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  /** The newest version is not this one. */
  isUpdate: false,
  /** The app may not be used without it. */
  isForceUpdate: false,
  latestVersion: '',
}

export const versionSlice = createSlice({
  name: 'VersionSlice',
  initialState,
  reducers: setters(initialState),
})

export const { setIsForceUpdate, setIsUpdate, setLatestVersion } = versionSlice.actions
