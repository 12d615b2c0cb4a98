import { Platform } from 'react-native'
import { _get } from '@/core/client/client'
import { noAnswer } from '@/core/client/requestFailure'
import { setting } from '@/core/setting'
import { VERSION } from '@/core/version'
import { createAppAsyncThunk } from '@/store/rootStore'
import { setIsForceUpdate, setIsUpdate, setLatestVersion } from '@/store/version'
import { flag, recordOf, text } from '@/utils/read'

const newestVersion = recordOf({ name: text, forceUpdate: flag })

/** Asks for the newest version of the app; gives nothing when that fails. */
export const getNewestVersion = createAppAsyncThunk(
  'VersionSlice/getNewestVersion',
  async (_: undefined, { dispatch }) => {
    const data = { appId: setting(Platform.OS === 'ios' ? 'APPLE_APP_ID' : 'GOOGLE_PLAY_ID'), version: VERSION }
    const newest = await _get({ apiUrl: '/kelpa/v1/version/newest', data }, newestVersion).catch(noAnswer)
    dispatch(setIsUpdate(!!newest && newest.name !== VERSION))
    dispatch(setIsForceUpdate(newest?.forceUpdate ?? false))
    dispatch(setLatestVersion(newest?.name ?? ''))
    return newest
  },
)
