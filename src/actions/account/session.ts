import { StackActions } from '@react-navigation/native'
import { getMyTemplateData, getMyTemplateDetail } from '@/actions/bio/pages'
import { askAndStore } from '@/actions/showAtOnce'
import { showSavedHearts } from '@/actions/store/showSavedHearts'
import { sendUnsent } from '@/actions/unsent'
import { _get } from '@/core/client/client'
import { noAnswer } from '@/core/client/requestFailure'
import type { MoveOn } from '@/core/moveOn'
import { openTab } from '@/core/openTab'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import {
  accountId,
  isSignedIn,
  LOGIN_STATUS,
  type LoginStatus,
  setLoginStatus,
  setSignInJumpTo,
  setTokenInfo,
  setUserInfo,
} from '@/store/userInfo'
import type { TokenRecord } from '@/types/account'
import type { AuthRoutes } from '@/types/routes'
import { userRecord } from '@/utils/answers/account'
import { forgetCreator } from './forgetCreator'

/** All that may lie between a page and a login that it asked for. */
const SIGN_IN_SCREENS: string[] = [
  'SignIn',
  'SignUp',
  'VerificationCode',
  'CreatAccount',
  'ResetEmail',
  'StatusPage',
] satisfies (keyof AuthRoutes)[]

/** Leads back to the page that asked for the login. */
export function leaveSignIn({ routes }: { routes: { name: string }[] }) {
  const page = routes.findLastIndex(({ name }) => !SIGN_IN_SCREENS.includes(name))
  return StackActions.pop(Math.max(1, routes.length - 1 - page))
}

/** The record of whoever is signed in. */
export const askUser = () => _get({ apiUrl: '/kelpa/v2/who', user: true }, userRecord)

export const getUserInfoData = createAppAsyncThunk('User/getUserInfoData', (_: undefined, { dispatch }) =>
  dispatch(askAndStore(askUser, data => [setUserInfo({ data })])),
)

/** What follows a login: the user's data, the parked actions, and the way on to where the user was going. */
export const getUserInfoDataAndMyTemplateData = createAppAsyncThunk(
  'User/getUserInfoDataAndMyTemplateData',
  async ({ moveOn }: { moveOn?: MoveOn } = {}, { dispatch, getState }) => {
    // Home asks again for a record that didn't come.
    await dispatch(getUserInfoData()).unwrap().catch(noAnswer)
    if (!isSignedIn(getState().userInfo.loginStatus)) return
    void dispatch(getMyTemplateData())
    void dispatch(getMyTemplateDetail({ id: 0 }))
    void dispatch(sendUnsent())
    // A heart that waited for the login is turned before their answer comes, as the guest saw it.
    if (moveOn) void dispatch(showSavedHearts())
    void dispatch(loginCallBack())
    moveOn?.(screen => {
      const { signInJumpTo } = getState().userInfo
      dispatch(setSignInJumpTo(''))
      if (signInJumpTo === 'Home') openTab(screen, 'Home')
      else if (signInJumpTo === 'MySaved') {
        openTab(screen, 'Product')
        screen.navigate('MySaved')
      } else screen.dispatch(leaveSignIn)
    })
  },
)

/** From here on the app is used with an account. A link may lead to the login while somebody else is signed in. */
export const takeTokens =
  (tokens: Partial<TokenRecord>, status: LoginStatus) => (dispatch: AppDispatch, getState: () => RootState) => {
    const { userInfo } = getState()
    if (isSignedIn(userInfo.loginStatus) && accountId(userInfo) !== tokens.user_id) dispatch(forgetCreator)
    dispatch(setTokenInfo(tokens))
    dispatch(setLoginStatus(status))
  }

/** Signs in an account with the tokens it was just given; done when its data is there, or has failed to come. */
export const startSession = (tokens: Partial<TokenRecord>, moveOn: MoveOn) => (dispatch: AppDispatch) => {
  dispatch(takeTokens(tokens, LOGIN_STATUS.USERNAME_SIGN_IN))
  return dispatch(getUserInfoDataAndMyTemplateData({ moveOn }))
}

type ReadyAction = (dispatch: AppDispatch, getState: () => RootState, extra: undefined) => unknown

let parkedActions: ReadyAction[] = []

/** Parks actions until the next login, in place of those parked before. */
export function setLoginCallBackArrTemp(list: ReadyAction[]) {
  parkedActions = list
}

export interface LoginCallBacks {
  callBackArr?: { function: ReadyAction; params?: object }[]
}

/** Runs what waited for a login: the actions handed over, then the parked ones. */
export const loginCallBack = createAppAsyncThunk(
  'User/loginCallBack',
  ({ callBackArr = [] }: LoginCallBacks | undefined = {}, { dispatch }) => {
    const actions = [...callBackArr.map(entry => entry.function), ...parkedActions]
    parkedActions = []
    for (const action of actions) dispatch(action)
  },
)
