import { Alert } from 'react-native'
import { appForEachTest } from '@/actions/appOnServices.fake'
import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
import { setMentionVisible } from '@/store/mention'
import { rootStore } from '@/store/rootStore'
import { deleteAccount, disconnectPaypal, setBioUrl, setFirstName } from './account'
import { identifyPassword } from './emailLinks'
import { setAccountPass } from './setAccountPass'
import { sendEmailCode, verifyCode } from './signUp'
import { unBindAccount } from './unBindAccount'

const { dispatch, getState } = rootStore
const { SAVEERROR, OFFINTERENT } = OFFLINEDESC

const app = appForEachTest('u-ana')

const email = 'mia@example.com'
const password = 'brand-new-1'
const screen = () => ({ moveOn: app.moveOn, route: {} })

test.each([
  ['/auth/send-code', OFFINTERENT, () => dispatch(sendEmailCode({ email, ...screen() }))],
  ['/auth/verify-code', OFFINTERENT, () => dispatch(verifyCode({ email, code: '1', setErrordes() {}, ...screen() }))],
  ['/auth/reset-password', SAVEERROR, () => dispatch(identifyPassword({ token: '', password, ...screen() }))],
  [
    '/auth/update-password',
    SAVEERROR,
    () => dispatch(setAccountPass({ password, newPassword: password, ...screen() })),
  ],
  ['/accounts/remove', SAVEERROR, () => dispatch(deleteAccount(screen()))],
  ['/kelpa/v2/userinfo/u-ana', SAVEERROR, () => dispatch(setBioUrl({ alias: 'mia', ...screen() }))],
  [
    '/security/identity/user/default/firstName',
    SAVEERROR,
    () => dispatch(setFirstName({ username: 'Mia', ...screen() })),
  ],
  ['/kelpa/v1/bill/oauth/paypal/disconnect', SAVEERROR, () => dispatch(disconnectPaypal())],
  ['/kelpa/v1/third-party/revoke', SAVEERROR, () => dispatch(unBindAccount('Instagram'))],
])('%s: a lost answer, a refusal and a broken service are each told once', async (path, lost, step) => {
  const alert = jest.spyOn(Alert, 'alert').mockClear().mockImplementation()
  const told = async (fault: object) => {
    dispatch(setMentionVisible(false))
    await app.fail({ path, ...fault })
    await step()
    const { mentionVisible, mentionText } = getState().mention
    return [mentionVisible && mentionText, ...alert.mock.calls.splice(0).map(([title, text]) => text || title)]
  }
  expect(await told({ drop: true })).toEqual([lost])
  expect(await told({ status: 400, body: { code: 3, message: 'Not now.' } })).toEqual([false, 'Not now.'])
  expect(await told({ status: 400 })).toEqual([lost])
  expect(await told({ status: 500 })).toEqual([false, expect.stringContaining('systems are currently unavailable')])
  expect(app.visited).toEqual([])
})

test('a step that finds the session ended leads to the login, and blames no connection', async () => {
  app.comeBackAs('u-ana', { accessSeconds: -1, refreshSeconds: -1 })
  dispatch(setMentionVisible(false))
  await dispatch(setFirstName({ username: 'Mia', ...screen() }))
  expect(app.visited).toEqual(['SignIn'])
  expect(getState().mention.mentionVisible).toBe(false)
})
