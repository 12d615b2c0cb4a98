import { readRemoteStorage, writeRemoteStorage } from '@/core/client/remoteStorage'
import { setIsShowTips } from '@/store/camera'
import { createAppAsyncThunk } from '@/store/rootStore'

interface Mark {
  service: string
  key: string
}

/** Raises the tips for those who have never confirmed them; without an answer all stays as it is. */
export const getIsShownTipsStatus = createAppAsyncThunk(
  'Camera/getIsShownTips',
  async ({ service, key }: Mark, { dispatch }) => {
    const mark = await readRemoteStorage(service, key)
    dispatch(setIsShowTips(mark === undefined))
  },
)

/** The tips go once the server knows that they were read. */
export const setIsShownTipsStatus = createAppAsyncThunk(
  'Camera/setIsShownTips',
  async ({ service, key }: Mark, { dispatch }) => {
    await writeRemoteStorage(service, key)
    dispatch(setIsShowTips(false))
  },
)
