import { whileLoading } from '@/actions/whileLoading'
import { _post } from '@/core/client/client'
import { encryptPassword } from '@/core/client/encryptPassword'
import { guestLogin } from '@/core/client/guestLogin'
import { requestFailure } from '@/core/client/requestFailure'
import { sendOrFind } from '@/core/client/sendOrFind'
import { showNoCancelModal } from '@/core/messages/showModal'
import { showRefusal } from '@/core/messages/showRefusal'
import type { MoveOn } from '@/core/moveOn'
import { StorageUtil } from '@/core/storage/StorageUtil'
import { AFLogEvent, fIRAnalyticsLogEvent } from '@/core/tracking/analytics'
import { type AppDispatch, createAppAsyncThunk } from '@/store/rootStore'
import { accountId, LOGIN_STATUS, setAnonymousTokenInfo, setSignInJumpTo } from '@/store/userInfo'
import type { LoginAnswer, TokenRecord } from '@/types/account'
import { ERROR_NO_ANSWER, ERROR_SIGNIN } from '@/utils/accountTexts'
import { done, tokenRecord } from '@/utils/answers/account'
import { RequestError } from '@/utils/RequestError'
import {
  askUser,
  getUserInfoDataAndMyTemplateData,
  type LoginCallBacks,
  loginCallBack,
  startSession,
  takeTokens,
} from './session'

/** Lets the service send push notifications to this device. */
const pushTokenHeader = async () => ({ 'X-Kelpa-P-Token': (await StorageUtil.get<string>('fcmToken')) ?? '' })

/** Logs in as a guest, then runs what waited for it. After a failure the app goes on without a session. */
export const anonyLog = createAppAsyncThunk(
  'User/anonyLog',
  async (callBacks: LoginCallBacks | undefined, { dispatch }) => {
    await guestLogin(await pushTokenHeader())
    void dispatch(loginCallBack(callBacks))
  },
)

/** Asks for a session by e-mail or user name; none when the service refuses it. */
export const passwordLogin = async (loginId: string, password: string) =>
  _post(
    { apiUrl: '/auth/login', auth: true, headers: await pushTokenHeader(), loginId, password, type: 'PasswordGrant' },
    tokenRecord,
  )

interface PasswordLogin {
  /** E-mail or user name. */
  username: string
  password: string
  setErrorText: (text: string) => void
  setPassword: (text: string) => void
  moveOn: MoveOn
}

export const auth = createAppAsyncThunk('User/auth', async (login: PasswordLogin, { dispatch }) => {
  function refuse() {
    login.setErrorText(ERROR_SIGNIN)
    login.setPassword('')
  }

  return whileLoading(async () => {
    try {
      const password = encryptPassword(login.password)
      if (!password) return refuse()
      const tokens = await passwordLogin(login.username, password)
      if (!tokens) return refuse()

      login.setErrorText('')
      await dispatch(welcome(tokens, login.moveOn))
    } catch (error) {
      if (!requestFailure(error).isCanceled) refuse()
    }
  })
})

const welcome = (tokens: TokenRecord, moveOn: MoveOn) => (dispatch: AppDispatch) => {
  AFLogEvent('af_login', { userId: tokens.user_id })
  fIRAnalyticsLogEvent('login', { userId: tokens.user_id })
  return dispatch(startSession(tokens, moveOn))
}

interface ResetLogin {
  /** What the service answered to the new password. */
  result?: LoginAnswer
  moveOn: MoveOn
}

/** Signs in whoever has just replaced a forgotten password; false when the answer brought no login. */
export const signInAfterReset = createAppAsyncThunk(
  'User/signInAfterReset',
  async ({ result, moveOn }: ResetLogin, { dispatch }) => {
    const tokens = tokenRecord(result)
    if (!tokens) return false
    dispatch(setSignInJumpTo('Home'))
    dispatch(setAnonymousTokenInfo(tokens))
    await whileLoading(() => dispatch(welcome(tokens, moveOn)))
    return true
  },
)

interface AppleLogin {
  authorizationCode: string
  moveOn: MoveOn
}

/** Finishes Sign in with Apple; whoever comes for the first time chooses a user name next. */
export const appleLogAuth = createAppAsyncThunk('User/appleLogAuth', (login: AppleLogin, { dispatch }) =>
  whileLoading(async () => {
    try {
      const apple = { code: login.authorizationCode, channel: 'AppAppleChannel' }
      const tokens = await _post({ apiUrl: '/auth/third-party/apple_callback', auth: true, ...apple }, tokenRecord)
      if (!tokens) throw new RequestError('The answer holds no login')

      dispatch(takeTokens(tokens, LOGIN_STATUS.APPLE_SIGN_IN))
      const { name } = await askUser()
      if (name) {
        dispatch(setSignInJumpTo('Home'))
        await dispatch(getUserInfoDataAndMyTemplateData(login))
      } else {
        login.moveOn(screen => screen.navigate('AppleLog', { accountId: tokens.user_id }))
      }
    } catch (error) {
      showAppleFailure(error)
    }
  }),
)

function showAppleFailure(error: unknown) {
  const { isCanceled, isTold, text } = requestFailure(error)
  if (isCanceled || isTold) return
  showNoCancelModal({
    title: text ? 'Login Failed' : 'Something went wrong',
    desc: text || ERROR_NO_ANSWER,
    okText: 'Ok',
  })
}

/** Gives a new Apple account its user name. */
export const editUserInfo = createAppAsyncThunk(
  'User/editUserInfo',
  ({ username, moveOn }: { username: string; moveOn: MoveOn }, { dispatch, getState }) =>
    whileLoading(async () => {
      try {
        const userInfo = { accountId: accountId(getState().userInfo), username }
        await sendOrFind(
          () => _post({ apiUrl: '/kelpa/v2/userinfo', user: true, userInfo }, done),
          async () => (await askUser()).name === username,
          ({ isRefusal }) => isRefusal,
        )
      } catch (error) {
        return dispatch(showRefusal(requestFailure(error)))
      }
      dispatch(setSignInJumpTo('Home'))
      await dispatch(getUserInfoDataAndMyTemplateData({ moveOn }))
    }),
)
