import { whileLoading } from '@/actions/whileLoading'
import { _get, _patch, _post, _put } from '@/core/client/client'
import { type RequestFailure, requestFailure } from '@/core/client/requestFailure'
import { segment } from '@/core/client/segment'
import { showMention } from '@/core/messages/showMention'
import { showReason, showRefusal } from '@/core/messages/showRefusal'
import type { MoveOn } from '@/core/moveOn'
import { openTab } from '@/core/openTab'
import { type AppDispatch, createAppAsyncThunk } from '@/store/rootStore'
import { accountId, changeUser } from '@/store/userInfo'
import type { ErrorBody } from '@/types/common'
import { done } from '@/utils/answers/account'
import { recordOf, text } from '@/utils/read'
import { getUserInfoData } from './session'
import { signOut } from './signOut'

const ADDRESS_IS_TAKEN = 9

/** Says why a change came to nothing. The service may have made it all the same, if only its answer was lost. */
export const tellUnchanged = (failure: RequestFailure) => (dispatch: AppDispatch) => {
  if (failure.isCutOff) void dispatch(getUserInfoData())
  dispatch(showRefusal(failure))
}

interface NameChange {
  /** The new display name. */
  username: string
  isFirstUpdateName?: boolean
  moveOn: MoveOn
  route: { params?: { onsuccess?: (isFirstUpdateName?: boolean) => void } }
}

export const setFirstName = createAppAsyncThunk(
  'User/setfirstName',
  ({ username, isFirstUpdateName, moveOn, route }: NameChange, { dispatch }) =>
    whileLoading(async () => {
      await _patch({ apiUrl: '/security/identity/user/default/firstName', value: username })
      dispatch(changeUser({ firstName: username }))
      void dispatch(getUserInfoData())
      moveOn(screen => screen.goBack())
      route.params?.onsuccess?.(isFirstUpdateName)
    }).catch(error => dispatch(tellUnchanged(requestFailure(error)))),
)

interface AddressChange {
  alias: string
  moveOn: MoveOn
  route: { params?: { onerror?: (refusal?: ErrorBody) => void } }
}

/** Chooses the name in the address of the creator's page. */
export const setBioUrl = createAppAsyncThunk(
  'User/setBioUrl',
  ({ alias, moveOn, route }: AddressChange, { dispatch, getState }) =>
    whileLoading(async () => {
      try {
        const apiUrl = `/kelpa/v2/userinfo/${segment(accountId(getState().userInfo))}`
        await _put({ apiUrl, user: true, userName: alias }, done)
        dispatch(changeUser({ alias }))
        void dispatch(getUserInfoData())
        moveOn(screen => screen.goBack())
      } catch (error) {
        const failure = requestFailure(error)
        const { onerror } = route.params ?? {}
        if (failure.code !== ADDRESS_IS_TAKEN || !onerror) return dispatch(tellUnchanged(failure))
        moveOn(screen => screen.goBack())
        onerror(failure.body)
      }
    }),
)

/** Removes the account for good; nothing of it stays on the device. */
export const deleteAccount = createAppAsyncThunk(
  'User/deleteAccount',
  ({ moveOn }: { moveOn: MoveOn }, { dispatch, getState }) =>
    whileLoading(async () => {
      const { userInfo } = getState()
      const account = { id: accountId(userInfo), refreshToken: userInfo.tokenInfoData.refresh_token }
      await _post({ apiUrl: '/accounts/remove', authhavetoken: true, ...account }, done)
      signOut()
      moveOn(screen => openTab(screen, 'Home'))
    }).catch(error => dispatch(showRefusal(requestFailure(error)))),
)

const paypalPage = recordOf({ uri: text })

/** Hands over the address at which PayPal asks for the creator's consent; true when it has to be asked for again. */
export const getPaypalUrl = createAppAsyncThunk(
  'User/getPapalUrl',
  async ({ setUrl }: { setUrl: (url: string) => void }) => {
    try {
      const { uri } = await _get({ apiUrl: '/kelpa/v1/bill/oauth/paypal/authorize' }, paypalPage)
      setUrl(uri)
      return !uri
    } catch (error) {
      const failure = requestFailure(error)
      return !showReason(failure) && !failure.isCanceled
    }
  },
)

export const disconnectPaypal = createAppAsyncThunk('User/disconnectPaypal', (_: undefined, { dispatch }) =>
  whileLoading(async () => {
    await _post({ apiUrl: '/kelpa/v1/bill/oauth/paypal/disconnect' })
    dispatch(changeUser({ withdrawalAccount: '' }))
    void dispatch(getUserInfoData())
    void dispatch(showMention({ mentionText: 'Account disconnected.' }))
  }).catch(error => dispatch(tellUnchanged(requestFailure(error)))),
)
