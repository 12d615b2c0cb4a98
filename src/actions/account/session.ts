import { getMyTemplateData, getMyTemplateDetail } from '@/actions/bio/pages'
import { sendUnsentEdits } from '@/actions/bio/unsentEdits'
import { _get } from '@/core/client/client'
import { openTab } from '@/core/openTab'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import { LOGIN_STATUS, setLoginStatus, setSignInJumpTo, setTokenInfo, setUserInfo } from '@/store/userInfo'
import type { TokenRecord } from '@/types/account'
import type { Navigation } from '@/types/routes'
import { userRecord } from '@/utils/answers/account'

/** Loads the user's record. */
export const getUserInfoData = createAppAsyncThunk('User/getUserInfoData', async (_: undefined, { dispatch }) => {
  const data = await _get({ apiUrl: '/kelpa/v2/who', user: true }, userRecord)
  dispatch(setUserInfo({ data }))
  return data
})

/** What follows a login: the user's data, the parked actions, and the way on to where the user was going. */
export const getUserInfoDataAndMyTemplateData = createAppAsyncThunk(
  'User/getUserInfoDataAndMyTemplateData',
  async ({ navigation }: { navigation?: Navigation } = {}, { dispatch, getState }) => {
    await dispatch(getUserInfoData()).unwrap()
    void dispatch(getMyTemplateData())
    void dispatch(getMyTemplateDetail({ id: 0 }))
    void dispatch(sendUnsentEdits())
    void dispatch(loginCallBack())
    if (!navigation) return

    const { signInJumpTo } = getState().userInfo
    dispatch(setSignInJumpTo(''))
    if (signInJumpTo === 'Home') openTab(navigation, 'Home')
    else if (signInJumpTo === 'MySaved') {
      openTab(navigation, 'Product')
      navigation.navigate('MySaved')
    } else navigation.goBack()
  },
)

/** Signs in an account with the tokens it was just given; done when its data is there, or has failed to come. */
export function startSession(dispatch: AppDispatch, tokens: Partial<TokenRecord>, navigation: Navigation) {
  dispatch(setTokenInfo(tokens))
  dispatch(setLoginStatus(LOGIN_STATUS.USERNAME_SIGN_IN))
  return dispatch(getUserInfoDataAndMyTemplateData({ navigation }))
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
