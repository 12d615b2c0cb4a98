import { whileLoading } from '@/actions/whileLoading'
import { _post } from '@/core/client/client'
import { requestFailure } from '@/core/client/requestFailure'
import { showMention } from '@/core/messages/showMention'
import { createAppAsyncThunk } from '@/store/rootStore'
import { changeUser } from '@/store/userInfo'
import { tellUnchanged } from './account'
import { getUserInfoData } from './session'

/** Disconnects the creator's account on another platform. */
export const unBindAccount = createAppAsyncThunk(
  'account/unBindAccount',
  (type: 'Instagram' | 'Tiktok', { dispatch }) =>
    whileLoading(async () => {
      await _post({ apiUrl: '/kelpa/v1/third-party/revoke', bio: true, type })
      dispatch(changeUser(type === 'Instagram' ? { instagramUserName: '' } : { tiktokUserName: '' }))
      void dispatch(showMention({ mentionText: 'Account disconnected' }))
      void dispatch(getUserInfoData())
    }).catch(error => dispatch(tellUnchanged(requestFailure(error)))),
)
