import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

interface Wait {
  id: string
  /** The route on which it began. */
  screen: string
}

const initialState = {
  /** What screens wait for under the loading layer. */
  loadingVisible: [] as Wait[],
}

export const loadingSlice = createSlice({
  name: 'Loading',
  initialState,
  reducers: {
    showLoading(state, { payload }: PayloadAction<Wait>) {
      state.loadingVisible.push(payload)
    },
    hideLoading(state, { payload }: PayloadAction<Pick<Wait, 'id'>>) {
      state.loadingVisible = state.loadingVisible.filter(({ id }) => id !== payload.id)
    },
    /** The creator has left the screen and waits for nothing there any more. */
    leaveLoading(state, { payload }: PayloadAction<Pick<Wait, 'screen'>>) {
      state.loadingVisible = state.loadingVisible.filter(({ screen }) => screen !== payload.screen)
    },
  },
})

export const { showLoading, hideLoading, leaveLoading } = loadingSlice.actions
