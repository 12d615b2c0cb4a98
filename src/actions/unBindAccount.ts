import { _post } from '@/core/client'
import { setLoadingVisible } from '@/store/loading'
import { createAppAsyncThunk } from '@/store/rootStore'
import { showLoading } from './loading'
import { showMention } from './mention'
import { getUserInfoData } from './session'

/** Disconnects the creator's account on another platform. */
export const unBindAccount = createAppAsyncThunk(
  'account/unBindAccount',
  async (type: 'Instagram' | 'Tiktok', { dispatch }) => {
    void dispatch(showLoading(true))
    try {
      await _post({ apiUrl: '/kelpa/v1/third-party/revoke', bio: true, type })
      void dispatch(showMention({ mentionText: 'Account disconnected' }))
      void dispatch(getUserInfoData())
    } catch {
      // still connected
    } finally {
      dispatch(setLoadingVisible(false))
    }
  },
)
