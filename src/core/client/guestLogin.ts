import { rootStore } from '@/store/rootStore'
import { isSignedIn, LOGIN_STATUS, setAnonymousTokenInfo, setAnonymousUserId, setLoginStatus } from '@/store/userInfo'
import type { TokenRecord } from '@/types/account'
import { RequestError } from '@/utils/RequestError'
import { requestTokens } from './requestTokens'

async function login(headers?: Record<string, string>) {
  const guest = await requestTokens('/auth/login', { type: 'AnonymousGrant' }, headers)
  if (!guest) throw new RequestError('The guest login was refused')

  const { dispatch, getState } = rootStore
  dispatch(setAnonymousTokenInfo(guest))
  dispatch(setAnonymousUserId(guest.user_id))
  // Somebody may have signed in while the answer was on its way.
  if (!isSignedIn(getState().userInfo.loginStatus)) dispatch(setLoginStatus(LOGIN_STATUS.ANONYMOUS))
  return guest
}

let running: Promise<TokenRecord> | undefined

/** Makes a new guest account and uses it. Whoever asks while a login is running shares it. */
export function guestLogin(headers?: Record<string, string>) {
  running ??= login(headers).finally(() => {
    running = undefined
  })
  return running
}
