import { createSlice } from '@reduxjs/toolkit'

const initialState = {
  apprenticeInfo: {},
  fissionInfo: {},
  expiredActivityReward: { hasReward: false, reward: '' },
  isOpenFission: false,
}

export const fissionSlice = createSlice({
  name: 'Fission',
  initialState,
  reducers: {
    cleanFissionData: () => initialState,
  },
})

export const { cleanFissionData } = fissionSlice.actions
