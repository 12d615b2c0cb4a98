import { writeRemoteStorage } from '@/core/client/remoteStorage'
import { createAppAsyncThunk } from '@/store/rootStore'

/** Leaves a note for the developers in the server's remote storage. */
export const setDebugInfo = createAppAsyncThunk(
  'Debug/setDebugInfo',
  async ({ key, infoArrStr }: { key: string; infoArrStr: string }) => {
    await writeRemoteStorage('debugInfo', key, infoArrStr)
  },
)
