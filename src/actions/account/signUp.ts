import { Platform } from 'react-native'
import { whileBusy } from '@/actions/whileBusy'
import { whileLoading } from '@/actions/whileLoading'
import { _get, _post } from '@/core/client/client'
import { encryptPassword } from '@/core/client/encryptPassword'
import { requestFailure } from '@/core/client/requestFailure'
import { sendOrFind } from '@/core/client/sendOrFind'
import { showNoCancelModal } from '@/core/messages/showModal'
import { showRefusal } from '@/core/messages/showRefusal'
import type { MoveOn } from '@/core/moveOn'
import { AFLogEvent, fIRAnalyticsLogEvent } from '@/core/tracking/analytics'
import { trackAlert, trackClick } from '@/core/tracking/track'
import { type AppDispatch, createAppAsyncThunk } from '@/store/rootStore'
import { setSignUpcodeTimeStamp } from '@/store/sendCode'
import { setFetchingCheckUserName, setSignInJumpTo } from '@/store/userInfo'
import type { FormFieldRef } from '@/types/FormField'
import { ERROR_EMAIL, ERROR_NO_ANSWER, ERROR_USERNAME5 } from '@/utils/accountTexts'
import { envelope, envelopeOf, tokenRecord } from '@/utils/answers/account'
import { Refusal, RequestError } from '@/utils/RequestError'
import { recordOf, text } from '@/utils/read'
import { startSession } from './session'
import { passwordLogin } from './signIn'

const EMAIL_IS_KNOWN = 1002
const NAME_IS_FREE = 4040
const TOO_MANY_REQUESTS = 429
/** Refusals of a sign-up that concern the name. */
const NAME_REFUSALS = [113, 114]

const CODE_OPTIONS = { auth: true, sendType: 'Email', operationType: 'Register' }

interface CodeRequest {
  email: string
  emailRef?: FormFieldRef
  moveOn?: MoveOn
  /** Turns the screen's button into "Sign in". */
  setBtnSignin?: (flag: boolean) => void
}

/** Has a six-digit code sent to the e-mail address. */
export const sendEmailCode = createAppAsyncThunk(
  'User/sendEmailCode',
  ({ email, emailRef, moveOn, setBtnSignin }: CodeRequest, { dispatch }) =>
    whileLoading(async () => {
      try {
        const { meta } = await _post({ ...CODE_OPTIONS, apiUrl: '/auth/send-code', to: email }, envelope)
        const { code, message } = meta
        dispatch(setSignUpcodeTimeStamp(Date.now()))
        if (code === 0) return moveOn?.(screen => screen.navigate('VerificationCode', { email }))
        if (!emailRef) throw new Refusal(meta)
        emailRef.current?.markWrong(
          code === EMAIL_IS_KNOWN ? 'You prevlously signed up for KELPA.' : message || ERROR_EMAIL,
        )
        setBtnSignin?.(true)
      } catch (error) {
        dispatch(showRefusal(requestFailure(error), 'OFFINTERENT'))
      }
    }),
)

interface CodeCheck {
  email: string
  code: string
  moveOn: MoveOn
  setErrordes: (text: string) => void
}

const codeCheck = envelopeOf(recordOf({ token: text }))

/** Has the code checked; true when it is wrong. */
export const verifyCode = createAppAsyncThunk(
  'User/verifyCode',
  ({ email, code, moveOn, setErrordes }: CodeCheck, { dispatch }) =>
    whileLoading(async () => {
      try {
        const { meta, data } = await _post({ ...CODE_OPTIONS, apiUrl: '/auth/verify-code', to: email, code }, codeCheck)
        const isRight = meta.code === 0
        setErrordes(isRight ? '' : 'Invalid code')
        if (isRight) moveOn(screen => screen.navigate('CreatAccount', { token: data.token, email }))
        return !isRight
      } catch (error) {
        dispatch(showRefusal(requestFailure(error), 'OFFINTERENT'))
        return false
      }
    }),
)

const whileChecking = whileBusy(setFetchingCheckUserName)

/** Finds out whether a user name is still free: nothing when the service didn't tell, null when it never will. */
export const checkSignupUserName = createAppAsyncThunk(
  'User/checkUserName',
  async ({ userName, quiet }: { userName: string; quiet?: boolean }, { dispatch }) => {
    const data = { id: userName, type: 'UniqueFieldAccountName' }
    const answer = await whileChecking(dispatch, () =>
      _get({ apiUrl: '/kelpa/v2/userinfo', user: true, quiet, data }, envelope).catch(error => {
        const { isRefusal, status } = requestFailure(error)
        return isRefusal && status !== TOO_MANY_REQUESTS ? null : undefined
      }),
    )
    return answer && answer.meta.code === NAME_IS_FREE
  },
)

interface NewAccount {
  username: string
  email: string
  password: string
  /** Of the code check. */
  token: string
  /** The field under which a refused name is explained. */
  emailRef: FormFieldRef
  moveOn: MoveOn
}

export const registerAccount = createAppAsyncThunk(
  'User/registerAccount',
  ({ username, email, password, token, emailRef, moveOn }: NewAccount, { dispatch }) =>
    whileLoading(async () => {
      const encrypted = encryptPassword(password)
      if (!encrypted) return dispatch(showSignUpFailure())

      try {
        const channel = Platform.OS === 'ios' ? 'AppEmailIosChannel' : 'AppEmailAndroidChannel'
        const account = { username, email, password: encrypted, token, channel }
        const tokens = await sendOrFind(
          () => _post({ apiUrl: '/auth/signup', auth: true, ...account }, tokenRecord),
          () => passwordLogin(email, encrypted),
          ({ isRefusal }) => isRefusal,
        )
        if (!tokens) throw new RequestError('The answer holds no login')

        AFLogEvent('af_complete_registration', { userId: tokens.user_id })
        fIRAnalyticsLogEvent('registration', { userId: tokens.user_id })
        dispatch(setSignInJumpTo('Home'))
        await dispatch(startSession(tokens, moveOn))
      } catch (error) {
        const { isCanceled, isTold, code, text } = requestFailure(error)
        if (isCanceled || isTold) return
        if (NAME_REFUSALS.includes(code)) emailRef.current?.markWrong(text || ERROR_USERNAME5)
        else dispatch(showSignUpFailure(text))
      }
    }),
)

const showSignUpFailure = (reason?: string) => (dispatch: AppDispatch) => {
  const failure = { title: 'Error', desc: reason || ERROR_NO_ANSWER }
  trackAlert(dispatch, { eventName: 'sign_up_layer', spmCurr: 'vavorudi.su.alert' }, failure)
  showNoCancelModal({
    ...failure,
    okText: 'OK',
    onOk: () => trackClick(dispatch, { eventName: 'sign_up_layer_btn', spmCurr: 'vavorudi.su.alert_btn' }),
  })
}
