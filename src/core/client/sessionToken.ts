import { CommonActions } from '@react-navigation/native'
import { openTab } from '@/core/openTab'
import { rootStore } from '@/store/rootStore'
import { isSignedIn, LOGIN_STATUS, setAnonymousTokenInfo, setTokenInfo } from '@/store/userInfo'
import type { TokenRecord } from '@/types/account'
import type { Navigation } from '@/types/routes'
import { RequestError } from '@/utils/RequestError'
import { clientActions } from './clientActions'
import { guestLogin } from './guestLogin'
import { noAnswer, told } from './requestFailure'
import { requestTokens } from './requestTokens'
import { serviceTime } from './serviceTime'

let home: Pick<Navigation, 'dispatch'> | undefined

/** Takes the Home screen's handle, which brings the app to "SignIn" or back to its tabs when a session ends. */
export function initRequest(navigation: Pick<Navigation, 'dispatch'>) {
  home = navigation
}

const userInfo = () => rootStore.getState().userInfo

/** The tokens in use; none while nobody is signed in, not even as a guest. */
function currentTokens(): Partial<TokenRecord> | undefined {
  const { loginStatus, tokenInfoData, anonymousTokenInfo } = userInfo()
  if (loginStatus === LOGIN_STATUS.NONE) return undefined
  return isSignedIn(loginStatus) ? tokenInfoData : anonymousTokenInfo
}

const hasPassed = (expiry: number | string | undefined) => Number(expiry) > 0 && serviceTime() > Number(expiry) * 1000

/** Lets everybody who needs the same step for the same session share one run of it. */
function shared(step: () => Promise<string>) {
  const running = new Map<object | undefined, Promise<string>>()
  return () => {
    const tokens = currentTokens()
    const run = running.get(tokens) ?? step().finally(() => running.delete(tokens))
    running.set(tokens, run)
    return run
  }
}

/** Gets a new access token: by a refresh, and for a guest who is refused by a new guest login. */
const renewToken = shared(async () => {
  const used = currentTokens()
  const isGuest = userInfo().loginStatus === LOGIN_STATUS.ANONYMOUS
  const canRefresh = used?.refresh_token && !hasPassed(used.refreshTokenExpires)
  // Waits even without a refresh: requests made together fail together, before the app goes on as a guest.
  const renewed = await (canRefresh && requestTokens('/auth/refresh-token', { token: used.refresh_token }))

  const isStillUsed = currentTokens() === used
  if (renewed) {
    // A service that sends no new refresh token goes on taking the old one.
    const { refresh_token, refreshTokenExpires } = used ?? {}
    if (!renewed.refresh_token) Object.assign(renewed, { refresh_token, refreshTokenExpires })
    if (isStillUsed) rootStore.dispatch(isGuest ? setAnonymousTokenInfo(renewed) : setTokenInfo(renewed))
    return renewed.access_token
  }
  if (isGuest) return (await guestLogin()).access_token
  if (isStillUsed) {
    clientActions.endSession()
    home?.dispatch(CommonActions.navigate('SignIn', undefined, { pop: true }))
  }
  const error = new RequestError('The session has ended')
  told.add(error)
  throw error
})

/**
 * Replaces a token that a service has refused. Where that fails, a guest becomes another one, unnoticed by who may be
 * signing in just then; an account's session ends, and the app goes on as a guest, back on its tabs.
 */
const replaceToken = shared(async () => {
  const used = currentTokens()
  if (!used) throw new RequestError('Nobody is signed in')
  const isGuest = userInfo().loginStatus === LOGIN_STATUS.ANONYMOUS
  try {
    return await renewToken()
  } catch (error) {
    if (isGuest) return (await guestLogin()).access_token
    const now = currentTokens()
    if (!now || now === used) {
      clientActions.endSession()
      if (home) openTab(home, 'Home')
    }
    throw error
  }
})

/** The token for the next request, renewed where its time has passed or the device has lost it. */
export async function freshToken() {
  const tokens = currentTokens()
  // The guest login at the app's start may have failed.
  if (!tokens) return (await guestLogin().catch(noAnswer))?.access_token
  const { access_token: token, accessTokenExpires, refreshTokenExpires } = tokens
  return token && !hasPassed(refreshTokenExpires) && !hasPassed(accessTokenExpires) ? token : renewToken()
}

/** Tells later whether the app is still used by the same account, or still by guests: nobody sends another's request. */
export function sameSession() {
  const session = () => `${userInfo().forgotten} ${isSignedIn(userInfo().loginStatus)}`
  const before = session()
  return () => session() === before
}

/** The token with which to repeat a refused request. */
export async function tokenAfter(refused: string | undefined) {
  const token = currentTokens()?.access_token
  return token && token !== refused ? token : replaceToken()
}
