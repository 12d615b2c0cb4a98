import { whileLoading } from '@/actions/whileLoading'
import { _post } from '@/core/client/client'
import { encryptPassword } from '@/core/client/encryptPassword'
import { requestFailure } from '@/core/client/requestFailure'
import { showErrorNotificationFeedback } from '@/core/haptics'
import { showMention } from '@/core/messages/showMention'
import type { MoveOn } from '@/core/moveOn'
import { createAppAsyncThunk } from '@/store/rootStore'
import { accountId } from '@/store/userInfo'
import { envelope } from '@/utils/answers/account'
import { checkresponseCdoe } from '@/utils/checkresponseCdoe'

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

    return whileLoading(async () => {
      try {
        const change = { id: accountId(getState().userInfo) ?? '', newPassword: next, password: current }
        const answer = await _post({ apiUrl: '/auth/update-password', authhavetoken: true, ...change }, envelope)
        if (!checkresponseCdoe(answer)) return
        moveOn(screen => screen.goBack())
        route.params?.onsuccess?.(200)
      } catch (error) {
        const { code, body } = requestFailure(error)
        if (code !== WRONG_PASSWORD) return
        void dispatch(showMention({ mentionText: body.message }))
        showErrorNotificationFeedback()
      }
    })
  },
)
