import { Platform } from 'react-native'
import { _get } from '@/core/client/client'
import { setting } from '@/core/setting'
import { VERSION } from '@/core/version'
import { createAppAsyncThunk } from '@/store/rootStore'
import { setIsForceUpdate, setIsUpdate, setLatestVersion } from '@/store/version'

interface NewestVersion {
  name?: string
  forceUpdate?: boolean
}

/** Asks for the newest version of the app; gives nothing when that fails. */
export const getNewestVersion = createAppAsyncThunk(
  'VersionSlice/getNewestVersion',
  async (_: undefined, { dispatch }) => {
    try {
      const answer = await _get<NewestVersion>({
        apiUrl: '/kelpa/v1/version/newest',
        data: { appId: setting(Platform.OS === 'ios' ? 'APPLE_APP_ID' : 'GOOGLE_PLAY_ID'), version: VERSION },
      })
      const { name = '', forceUpdate = false } = answer.data.data
      dispatch(setIsUpdate(name !== VERSION))
      dispatch(setIsForceUpdate(forceUpdate))
      dispatch(setLatestVersion(name))
      return { name, forceUpdate }
    } catch {
      dispatch(setIsUpdate(false))
      dispatch(setIsForceUpdate(false))
      dispatch(setLatestVersion(''))
    }
  },
)
