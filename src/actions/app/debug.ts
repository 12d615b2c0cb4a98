import { _post } from '@/core/client/client'
import { createAppAsyncThunk } from '@/store/rootStore'

/** Leaves a note for the developers in the server's remote storage. */
export const setDebugInfo = createAppAsyncThunk(
  'Debug/setDebugInfo',
  async ({ key, infoArrStr }: { key: string; infoArrStr: string }) => {
    await _post({ apiUrl: '/kelpa/v1/remotestorage/debugInfo', key, value: infoArrStr })
  },
)
