import { whileLoading } from '@/actions/whileLoading'
import { _post } from '@/core/client/client'
import { encryptPassword } from '@/core/client/encryptPassword'
import { requestFailure } from '@/core/client/requestFailure'
import { sendOrFind } from '@/core/client/sendOrFind'
import { showErrorNotificationFeedback } from '@/core/haptics'
import { showMention } from '@/core/messages/showMention'
import { showRefusal } from '@/core/messages/showRefusal'
import type { MoveOn } from '@/core/moveOn'
import { createAppAsyncThunk } from '@/store/rootStore'
import { accountId } from '@/store/userInfo'
import { done } from '@/utils/answers/account'
import { passwordLogin } from './signIn'

const WRONG_PASSWORD = 7

interface PasswordChange {
  /** The one in force. */
  password: string
  newPassword: string
  moveOn: MoveOn
  route: { params?: { onsuccess?: (status: number) => void } }
}

/** Changes the password of the signed-in account. */
export const setAccountPass = createAppAsyncThunk(
  'User/setPass',
  async ({ password, newPassword, moveOn, route }: PasswordChange, { dispatch, getState }) => {
    const current = encryptPassword(password)
    const next = encryptPassword(newPassword)
    if (!current || !next) return

    const { userInfo } = getState()
    return whileLoading(async () => {
      try {
        const change = { id: accountId(userInfo) ?? '', newPassword: next, password: current }
        await sendOrFind(
          () => _post({ apiUrl: '/auth/update-password', authhavetoken: true, ...change }, done),
          () => passwordLogin(userInfo.userInfoData.data?.email ?? '', next),
          ({ code }) => code === WRONG_PASSWORD,
        )
        moveOn(screen => screen.goBack())
        route.params?.onsuccess?.(200)
      } catch (error) {
        const failure = requestFailure(error)
        if (failure.code !== WRONG_PASSWORD) return dispatch(showRefusal(failure))
        void dispatch(showMention({ mentionText: failure.text || 'Your current password is wrong.', isUrgent: true }))
        showErrorNotificationFeedback()
      }
    })
  },
)
