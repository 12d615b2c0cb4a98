import axios from 'axios'
import { whileLoading } from '@/actions/whileLoading'
import { _get, _post } from '@/core/client/client'
import { encryptPassword } from '@/core/client/encryptPassword'
import { requestFailure } from '@/core/client/requestFailure'
import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
import { showRefusal } from '@/core/messages/showRefusal'
import { untilAnswered } from '@/core/messages/untilAnswered'
import type { MoveOn } from '@/core/moveOn'
import { setting } from '@/core/setting'
import { guardedHeaders } from '@/platform/system/guardedHeaders'
import { createAppAsyncThunk } from '@/store/rootStore'
import { setSignInJumpTo, setSignUpToken } from '@/store/userInfo'
import type { LoginAnswer } from '@/types/account'
import type { FormFieldRef } from '@/types/FormField'
import { LOGIN_STATUS_PAGE } from '@/types/LOGIN_STATUS_PAGE'
import { ERROR_EMAIL } from '@/utils/accountTexts'
import { accepted, envelope, loginAnswer, plainTokens } from '@/utils/answers/account'
import { checkresponseCdoe } from '@/utils/checkresponseCdoe'
import { Refusal } from '@/utils/RequestError'
import { recordOf, text } from '@/utils/read'
import { startSession } from './session'

const LINK_EXPIRED = 1001
const LINK_USED = 1002

interface EmailLink {
  token: string
  /** The link itself. */
  redirectUri: string
  moveOn: MoveOn
}

const linkCheck = recordOf({ code: text })

/** Of the sign-up link that is being followed: opened once more meanwhile, it would count as used. */
let followed = ''

/** Finishes a sign-up from the link in the e-mail and signs the new account in. */
export const checkSignupEmailparams = createAppAsyncThunk(
  'User/checkSignupEmailparams',
  async ({ token, client_id, redirectUri, moveOn }: EmailLink & { client_id: string }, { dispatch }) => {
    followed = token
    try {
      // Whoever opens the link again may find it used.
      const check = { apiUrl: '/verify-email', auth: true, data: { token, client_id } }
      const { code } = await untilAnswered(() => _get(check, linkCheck))
      const exchange = {
        grant_type: 'authorization_code',
        client_id: setting('CLIENT_ID'),
        client_secret: setting('CLIENT_SECRET'),
        code,
      }
      const tokens = await untilAnswered(() => _get({ apiUrl: '/token', auth: true, data: exchange }, plainTokens))
      if (!tokens.access_token) throw new Refusal({ code: 0, message: '' })
      dispatch(setSignUpToken(token))
      dispatch(setSignInJumpTo('Home'))
      void dispatch(startSession(tokens, moveOn))
    } catch (error) {
      const failure = requestFailure(error)
      if (failure.code === LINK_EXPIRED) {
        moveOn(screen =>
          screen.navigate('StatusPage', { type: LOGIN_STATUS_PAGE.RESEND_SIGNUP_CODE, token, redirectUri }),
        )
      } else if (failure.code === LINK_USED) {
        moveOn(screen =>
          screen.navigate('StatusPage', { type: LOGIN_STATUS_PAGE.RESEND_SIGNUP_CODE_OBSOLETE, token, redirectUri }),
        )
      } else if (failure.isRefusal) {
        dispatch(showRefusal({ ...failure, text: 'Internal service error' }))
      }
    } finally {
      followed = ''
    }
  },
  { condition: ({ token }) => token !== followed },
)

/** What the page tells after a new mail, by what it told before. */
const MAIL_SENT: { [Kind in LOGIN_STATUS_PAGE]?: LOGIN_STATUS_PAGE } = {
  [LOGIN_STATUS_PAGE.RESEND_SIGNUP_CODE]: LOGIN_STATUS_PAGE.SEND_SIGNUP_CODE_SUCCESS,
  [LOGIN_STATUS_PAGE.RESEND_PASS_CODE]: LOGIN_STATUS_PAGE.SEND_PASS_CODE_SUCCESS,
}

/** Asks for a new e-mail in place of one whose link is of no use any more. */
export const reSendEmail = createAppAsyncThunk(
  'User/reSendEmail',
  ({ token, redirectUri, type, moveOn }: EmailLink & { type: LOGIN_STATUS_PAGE }, { dispatch }) =>
    whileLoading(async () => {
      try {
        // Not through the client: only the referring link tells the service which mail to send.
        const headers = guardedHeaders({ Referer: redirectUri })
        await axios.post(`${setting('OAUTH_BASE_URL')}/resend-email`, { token }, { headers, timeout: 60_000 })
        const sent = MAIL_SENT[type]
        if (sent) moveOn(screen => screen.navigate('StatusPage', { type: sent }))
      } catch (error) {
        dispatch(showRefusal(requestFailure(error), 'OFFINTERENT'))
      }
    }),
)

interface ResetRequest {
  email: string
  emailRef: FormFieldRef
  setEmailDone: (flag: boolean) => void
  moveOn: MoveOn
}

/** Has a link sent with which a forgotten password can be replaced. */
export const identifyEmail = createAppAsyncThunk(
  'User/identifyEmail',
  async ({ email, emailRef, setEmailDone, moveOn }: ResetRequest) => {
    function refuse(text: string) {
      emailRef.current?.markWrong(text)
      setEmailDone(false)
    }

    return whileLoading(async () => {
      try {
        const query = `client_id=${setting('CLIENT_ID')}&redirect_uri=${setting('OAUTH_REDIRECT_URI')}`
        const redirectURI = `${setting('OAUTH_BASE_URL')}/?${query}&response_type=code&role=shop&client_name=Market`
        const answer = await _post({ apiUrl: '/auth/forget-password', auth: true, email, redirectURI }, envelope)
        if (!checkresponseCdoe(answer)) return refuse(ERROR_EMAIL)
        moveOn(screen => screen.navigate('StatusPage', { type: LOGIN_STATUS_PAGE.SEND_PASS_CODE_SUCCESS }))
      } catch (error) {
        const { isCanceled, isRefusal, status, text } = requestFailure(error)
        if (isRefusal) refuse(text || ERROR_EMAIL)
        else if (!isCanceled && !status) emailRef.current?.markWrong(OFFLINEDESC.OFFINTERENT)
      }
    })
  },
)

/** Opens the screen for a new password when the mailed link is still good. */
export const checkResetPswToken = createAppAsyncThunk(
  'User/checkResetPswToken',
  async ({ token, redirectUri, moveOn }: EmailLink, { dispatch }) => {
    try {
      await _get({ apiUrl: '/auth/check-email-token', auth: true, data: { token } })
      moveOn(screen => screen.navigate('ResetPwd', { token }))
    } catch (error) {
      const failure = requestFailure(error)
      if (failure.code === LINK_EXPIRED || failure.code === LINK_USED) {
        moveOn(screen =>
          screen.navigate('StatusPage', { type: LOGIN_STATUS_PAGE.RESEND_PASS_CODE, token, redirectUri }),
        )
      } else {
        dispatch(showRefusal({ ...failure, text: 'Internal service error' }, 'OFFINTERENT'))
      }
    }
  },
)

interface NewPassword {
  /** Of the mailed link. */
  token: string
  password: string
  /** It was sent before, and only the answer may have been lost. */
  isSentAgain?: boolean
  moveOn: MoveOn
}

/** Sets the password that replaces a forgotten one; true when nobody answered. */
export const identifyPassword = createAppAsyncThunk(
  'User/identifyPassword',
  async ({ token, password, isSentAgain, moveOn }: NewPassword, { dispatch }) => {
    const encrypted = encryptPassword(password)
    if (!encrypted) return false

    const goOn = (result?: LoginAnswer) =>
      moveOn(screen => {
        screen.goBack()
        screen.navigate('StatusPage', { type: LOGIN_STATUS_PAGE.RESEND_PASS_CODE_SUCCESS, token, result })
      })

    return whileLoading(async () => {
      try {
        const apiUrl = '/auth/reset-password'
        goOn(await _post({ apiUrl, auth: true, password: encrypted, token }, accepted(loginAnswer)))
        return false
      } catch (error) {
        const failure = requestFailure(error)
        if (isSentAgain && failure.code === LINK_USED) goOn()
        else dispatch(showRefusal(failure))
        return failure.isCutOff
      }
    })
  },
)
