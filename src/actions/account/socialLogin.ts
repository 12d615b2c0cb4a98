import { StackActions } from '@react-navigation/native'
import { _get } from '@/core/client/client'
import { requestFailure } from '@/core/client/requestFailure'
import { showNoCancelModal } from '@/core/messages/showModal'
import { showReason, showRefusal } from '@/core/messages/showRefusal'
import type { MoveOn } from '@/core/moveOn'
import { trackAlert } from '@/core/tracking/track'
import { SELECT_POST_POSITION, setCurrentSelectPostPosition } from '@/store/editorPosition'
import { createAppAsyncThunk } from '@/store/rootStore'
import { AUTH_ERROR, changeUser, setAuthError, setIGInfoData } from '@/store/userInfo'
import { RequestError } from '@/utils/RequestError'
import { getUserInfoData } from './session'

/** What the services answer when another account of ours holds the connection. */
const IS_TAKEN = 400

const IG_CONNECTTION_FAILED = {
  title: 'Connection failed',
  desc: 'This Instagram account has been connected by another KELPA user.',
}
const TT_CONNECTTION_FAILED = {
  title: 'Connection failed',
  desc: 'This TikTok account has been connected by another KELPA user.',
}

interface InstagramLogin {
  app: string
  code: string
  redirectUri: string
  userId?: string
  type: string
  /** The screen that asked for the login. */
  navigateName?: string
  moveOn: MoveOn
}

/** Connects the Instagram account whose login page has just answered with a code. */
export const getAuth = createAppAsyncThunk(
  'User/getAuth',
  async ({ moveOn, ...login }: InstagramLogin, { dispatch, getState }) => {
    dispatch(setAuthError(''))
    try {
      const answer = await _get({ apiUrl: '/kelpa/v1/third-party/ig/auth', bio: true, data: login })
      if (!answer.data.data) throw new RequestError('Instagram was not connected')
      const user = getState().userInfo.userInfoData.data
      dispatch(setIGInfoData({ userId: user?.id, userName: user?.name }))
      dispatch(changeUser({ instagramUserName: user?.instagramUserName || undefined })) // told by the record
      void dispatch(getUserInfoData())
      if (['', 'Account', 'Data'].includes(login.navigateName ?? '')) return moveOn(screen => screen.goBack())
      dispatch(setCurrentSelectPostPosition(SELECT_POST_POSITION.IG))
      moveOn(screen => screen.dispatch(StackActions.replace('CollectPicture')))
    } catch (error) {
      const failure = requestFailure(error)
      const isTaken = failure.status === IS_TAKEN
      if (isTaken) {
        const shown = { eventName: 'post_layer_expo', spmCurr: 'vavorudi.bioedit.alert' }
        trackAlert(dispatch, shown, IG_CONNECTTION_FAILED)
        showNoCancelModal({
          ...IG_CONNECTTION_FAILED,
          okText: 'OK',
          onOk: () => moveOn(screen => screen.goBack()),
        })
      }
      const hasReason = isTaken || showReason(failure)
      moveOn(() => dispatch(setAuthError(hasReason ? AUTH_ERROR.REFUSED : AUTH_ERROR.LOST)))
    }
  },
)

interface TikTokLogin {
  code: string
  /** JSON text with the app's name, the user and the address to return to. */
  data: string
  moveOn: MoveOn
}

/** Connects the TikTok account that the phone has just logged in to. */
export const getTTAuth = createAppAsyncThunk(
  'User/getTTAuth',
  async ({ code, data, moveOn }: TikTokLogin, { dispatch, getState }) => {
    try {
      const answer = await _get({ apiUrl: '/oauth/tiktok/callback', bio: true, isPage: true, data: { code, data } })
      // The answer is a web page; only the one of a success contains this line.
      if (!String(answer.data.data).includes('var cookies = null || []')) return
      const user = getState().userInfo.userInfoData.data
      dispatch(changeUser({ tiktokUserName: user?.tiktokUserName || undefined }))
      void dispatch(getUserInfoData())
      if (getState().router.currentRouter !== 'BioEdit') return
      dispatch(setCurrentSelectPostPosition(SELECT_POST_POSITION.TT))
      moveOn(screen => screen.navigate('CollectPicture'))
    } catch (error) {
      const failure = requestFailure(error)
      if (failure.status !== IS_TAKEN) return dispatch(showRefusal(failure, 'OFFINTERENT'))
      trackAlert(dispatch, { eventName: 'data_aud_alert', spmCurr: 'vavorudi.data.alert' }, TT_CONNECTTION_FAILED)
      showNoCancelModal({ ...TT_CONNECTTION_FAILED, okText: 'OK' })
    }
  },
)
