import { showLoading } from '@/actions/app/loading'
import { showMention } from '@/actions/app/mention'
import { _post } from '@/core/client/client'
import { setLoadingVisible } from '@/store/loading'
import { createAppAsyncThunk } from '@/store/rootStore'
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
    } finally {
      dispatch(setLoadingVisible(false))
    }
  },
)
