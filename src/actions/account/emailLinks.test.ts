import { waitFor } from '@testing-library/react-native'
import { Alert } from 'react-native'
import { appForEachTest } from '@/actions/appOnServices.fake'
import { rootStore } from '@/store/rootStore'
import { mailLink } from '../../../server/mails'
import { checkResetPswToken, checkSignupEmailparams, identifyEmail, identifyPassword, reSendEmail } from './emailLinks'
import { getUserInfoData } from './session'
import { setAccountPass } from './setAccountPass'
import { auth } from './signIn'
import { registerAccount } from './signUp'

const app = appForEachTest()
afterEach(() => jest.restoreAllMocks())

const { dispatch, getState } = rootStore

/** A link that somebody finds in their mails and opens. */
function openLink(kind: 'register' | 'resetPassword', state: 'valid' | 'expired' | 'used') {
  const { token = '' } = mailLink(app.world, kind, 'new@example.com', state)
  const link = { token, redirectUri: `https://app.test/link?token=${token}`, moveOn: app.moveOn }
  return { token, link, page: (type: number) => ['StatusPage', { type, token, redirectUri: link.redirectUri }] }
}

test('a sign-up link signs its account in, once', async () => {
  jest.replaceProperty(process, 'env', { ...process.env, CLIENT_SECRET: 'a&b=c +#' })
  const { link, page } = openLink('register', 'valid')
  const follow = () => dispatch(checkSignupEmailparams({ ...link, client_id: 'mail' }))
  const ask = jest.spyOn(Alert, 'alert').mockImplementation((_title, _text, buttons) => {
    void follow() // tapped again in the mail
    buttons?.at(-1)?.onPress?.()
  })
  for (const path of ['/verify-email', '/token']) await app.fail({ path, drop: true })
  await follow()
  expect(ask).toHaveBeenCalledTimes(2)
  await waitFor(() => expect(app.visited).toEqual(['Home']))
  expect(getState().userInfo).toMatchObject({
    loginStatus: 'USERNAME_SIGN_IN',
    userInfoData: { data: { id: 'u-new' } },
  })
  expect(await app.requests('/verify-email')).toHaveLength(2)
  const exchange = (await app.requests('/token')).at(-1)
  expect(exchange?.query).toMatchObject({ client_secret: 'a&b=c +#' })

  await follow()
  expect(app.visited.pop()).toEqual(page(1))
})

test.each([
  ['register', 'expired', 0, 5],
  ['resetPassword', 'expired', 2, 6],
  ['resetPassword', 'used', 2, 6],
] as const)('a %s link that is %s leads to page %i, and a new mail to page %i', async (kind, state, type, next) => {
  const { link, page } = openLink(kind, state)
  if (kind === 'register') await dispatch(checkSignupEmailparams({ ...link, client_id: 'mail' }))
  else await dispatch(checkResetPswToken(link))
  expect(app.visited).toEqual([page(type)])

  await dispatch(reSendEmail({ ...link, type }))
  expect(app.visited.pop()).toEqual(['StatusPage', { type: next }])
  const [request] = await app.requests('/resend-email')
  expect(request?.headers).toMatchObject({ referer: link.redirectUri })
  expect(request?.headers).not.toHaveProperty('x-requested-with')
  expect(app.world.mails).toHaveLength(2)
})

test('a forgotten password is replaced through a mailed link', async () => {
  const field = { markWrong: jest.fn() }
  const request = { emailRef: { current: field }, setEmailDone: jest.fn(), moveOn: app.moveOn }
  await dispatch(identifyEmail({ email: 'nobody@example.com', ...request }))
  expect(field.markWrong).toHaveBeenCalledWith('Invalid email.')
  expect(request.setEmailDone).toHaveBeenCalledTimes(1)
  await app.fail({ path: '/auth/forget-password', drop: true })
  await dispatch(identifyEmail({ email: 'new@example.com', ...request }))
  expect(field.markWrong).toHaveBeenLastCalledWith('Please check your internet connection and try again.')
  expect(request.setEmailDone).toHaveBeenCalledTimes(1)
  await dispatch(identifyEmail({ email: 'new@example.com', ...request }))
  expect(app.visited.pop()).toEqual(['StatusPage', { type: 6 }])

  const token = app.world.mails[0]?.token ?? ''
  await dispatch(checkResetPswToken({ token, redirectUri: '', moveOn: app.moveOn }))
  expect(app.visited.pop()).toEqual(['ResetPwd', { token }])
  const reset = { token, password: 'brand-new-1', moveOn: app.moveOn }
  await dispatch(identifyPassword(reset))
  expect(app.visited).toEqual(['back', ['StatusPage', expect.objectContaining({ type: 3, token })]])
  await dispatch(identifyPassword({ ...reset, isSentAgain: true })) // as if the first answer had been lost
  expect(app.visited.slice(2)).toEqual(['back', ['StatusPage', { type: 3, token }]])
  expect(app.world.accounts['u-new']?.password).toBe('brand-new-1')
})

test('a changed password needs the one in force', async () => {
  app.comeBackAs('u-ana')
  await dispatch(getUserInfoData())
  const onsuccess = jest.fn()
  const change = { newPassword: 'brand-new-1', moveOn: app.moveOn, route: { params: { onsuccess } } }
  await dispatch(setAccountPass({ ...change, password: 'wrong' }))
  expect(getState().mention.mentionText).toBe('Your current password is wrong.')
  expect(app.visited).toEqual([])

  await dispatch(setAccountPass({ ...change, password: 'abcd1234' }))
  await dispatch(setAccountPass({ ...change, password: 'abcd1234' })) // as if the first answer had been lost
  expect(app.visited).toEqual(['back', 'back'])
  expect(onsuccess).toHaveBeenCalledTimes(2)
})

test('a password that cannot be encrypted is not sent in any form', async () => {
  jest.replaceProperty(process, 'env', { ...process.env, RSA_PUBLIC_KEY: '' })
  const { moveOn } = app
  const field = { current: null }
  const setErrorText = jest.fn()
  const password = 'abcd1234'
  const form = { username: 'ana01', password, moveOn }
  await dispatch(auth({ ...form, setErrorText, setPassword: jest.fn() }))
  await dispatch(registerAccount({ ...form, email: 'a@example.com', token: '', emailRef: field }))
  await dispatch(identifyPassword({ token: '', password, moveOn }))
  await dispatch(setAccountPass({ password, newPassword: password, moveOn, route: {} }))

  expect(await app.requests()).toEqual([])
  expect(setErrorText).toHaveBeenCalledWith('Invalid email or password.')
  expect(getState().loading.loadingVisible).toEqual([])
})
