import { waitFor } from '@testing-library/react-native'
import { appForEachTest } from '@/actions/appOnServices.fake'
import { _get, _post } from '@/core/client/client'
import { transport } from '@/core/client/send'
import { rootStore } from '@/store/rootStore'
import { setAnonymousTokenInfo, setTokenInfo } from '@/store/userInfo'
import { auth } from './signIn'

const app = appForEachTest()
afterEach(() => jest.restoreAllMocks())

const userInfo = () => rootStore.getState().userInfo

/** Three loads at once, as a screen starts them: "200", the refusing status, or why there was no answer, of each. */
function loadThree() {
  const loads = [
    _get({ apiUrl: '/kelpa/v2/who', user: true }),
    _get({ apiUrl: '/kelpa/v2/userinfo/status', user: true }),
    _get({ apiUrl: '/kelpa/v1/version/newest' }),
  ]
  return Promise.all(
    loads.map(load =>
      load.then(
        answer => answer.data.status,
        error => error.response?.status ?? error.code,
      ),
    ),
  )
}

const ACCESS_EXPIRED = { accessSeconds: -1 }
const ALL_EXPIRED = { accessSeconds: -1, refreshSeconds: -1 }

function revokeAccessTokens() {
  for (const token of Object.values(app.world.logins.tokens)) token.isRevoked = token.kind === 'access'
}

const refuseRefresh = (who: string) => {
  app.world.logins.rules[who] = { refuseRefresh: true }
}

const REFRESH = '/auth/refresh-token'
const ALL = [200, 200, 200]

test.each(['u-ana', 'guest'] as const)(
  'an expired and a revoked token are each renewed once for all: %s',
  async who => {
    app.comeBackAs(who, ACCESS_EXPIRED)
    expect(await loadThree()).toEqual(ALL)
    revokeAccessTokens()
    expect(await loadThree()).toEqual(ALL)

    expect(await app.requests('/auth/*')).toHaveLength(2)
    expect(userInfo().loginStatus).toBe(who === 'guest' ? 'ANONYMOUS' : 'USERNAME_SIGN_IN')
  },
)

test.each([
  ['whose refresh is refused before sending', ACCESS_EXPIRED, () => refuseRefresh('guest')],
  ['whose refresh is refused after a 401', {}, () => [refuseRefresh('guest'), revokeAccessTokens()]],
  ['whose refresh fails after a 401', {}, () => [app.fail({ path: REFRESH, status: 500 }), revokeAccessTokens()]],
  ['whose refresh token has expired', ALL_EXPIRED, () => {}],
  ['whose tokens the phone has lost', {}, () => rootStore.dispatch(setAnonymousTokenInfo({}))],
])('a guest %s becomes a new guest, and nothing is lost', async (_, tokens, happen) => {
  app.comeBackAs('guest', tokens)
  await happen()
  expect(await loadThree()).toEqual(ALL)
  expect(await app.requests('/auth/login')).toHaveLength(1)
  expect(userInfo().anonymousUserId).not.toBe('guest')
})

test('whoever is nobody yet, since the first guest login failed, becomes a guest with the next request', async () => {
  expect(await loadThree()).toEqual(ALL)
  expect(userInfo().loginStatus).toBe('ANONYMOUS')
  expect(await app.requests('/auth/login')).toHaveLength(1)
})

test('a guest whose session is lost keeps nobody from signing in', async () => {
  app.comeBackAs('guest')
  revokeAccessTokens()
  await app.fail({ path: '/auth/login', delayMs: 300 })
  const form = { setErrorText: jest.fn(), setPassword: jest.fn(), moveOn: app.moveOn }
  const login = rootStore.dispatch(auth({ username: 'ana01', password: 'abcd1234', ...form }))
  await waitFor(async () => expect(await app.requests('/auth/login')).toHaveLength(1))

  for (const path of [REFRESH, '/auth/login']) await app.fail({ path, status: 500 })
  expect(await loadThree()).not.toContain(200)
  await login
  expect(userInfo().loginStatus).toBe('USERNAME_SIGN_IN')
  await waitFor(() => expect(app.visited).toEqual(['back']))
})

test('what a guest asked for is not asked again in the name of who signs in meanwhile', async () => {
  app.comeBackAs('guest')
  await app.fail({ path: '/kelpa/v2/userinfo', status: 401, delayMs: 200 })
  const change = _post({ apiUrl: '/kelpa/v2/userinfo', user: true, userInfo: {} })
  await waitFor(async () => expect(await app.requests('/kelpa/v2/userinfo')).toHaveLength(1))
  app.comeBackAs('u-ana')
  await expect(change).rejects.toMatchObject({ response: { status: 401 } })
  expect(await app.requests('/kelpa/v2/userinfo')).toHaveLength(1)
})

test.each([
  ['a refresh refused before sending', ACCESS_EXPIRED, () => refuseRefresh('u-ana'), ['SignIn']],
  ['a refresh refused after a 401', {}, () => [refuseRefresh('u-ana'), revokeAccessTokens()], ['SignIn', 'Home']],
  [
    'a refresh that fails after a 401',
    {},
    () => [app.fail({ path: REFRESH, status: 500 }), revokeAccessTokens()],
    ['Home'],
  ],
  ['the loss of its tokens on the phone', {}, () => rootStore.dispatch(setTokenInfo({})), ['SignIn']],
])('%s ends the session: the app goes on as a guest', async (_, tokens, happen, visited) => {
  app.comeBackAs('u-ana', tokens)
  await happen()
  // nobody is told that something failed which she no longer waits for
  expect(await loadThree()).toEqual(Array(3).fill('ERR_CANCELED'))

  expect(app.visited).toEqual(visited)
  expect(userInfo().tokenInfoData).toEqual({})
  await waitFor(() => expect(userInfo().loginStatus).toBe('ANONYMOUS'))
  expect(await loadThree()).toEqual(ALL)
  expect(await app.requests('/auth/login')).toHaveLength(1)
})

test.each([
  ['fails', { status: 500 }],
  ['is cut off', { drop: true }],
  ['is answered with a 401', { status: 401 }],
  ['hangs', { hang: true }],
  ['is answered with a web page', { status: 200, body: '<!DOCTYPE html>' }],
  ['brings no tokens', { status: 200, body: { meta: { code: 0 } } }],
])('a refresh before sending that %s fails who waits for it and keeps the login', async (_, fault) => {
  jest.replaceProperty(transport.defaults, 'timeout', 200)
  app.comeBackAs('u-ana', ACCESS_EXPIRED)
  await app.fail({ path: REFRESH, ...fault })
  expect(await loadThree()).not.toContain(200)
  expect(userInfo().loginStatus).toBe('USERNAME_SIGN_IN')
  expect(await loadThree()).toEqual(ALL)
})

test('a refresh that brings only an access token leaves the refresh token in use', async () => {
  app.comeBackAs('u-ana', ACCESS_EXPIRED)
  const data = { account: { id: 'u-ana' }, auth: { accessToken: 'another', accessTokenExpires: 1 } }
  await app.fail({ path: REFRESH, status: 200, body: { meta: { code: 0 }, data } })
  expect(await loadThree()).toEqual(ALL)
})

test('a second 401 ends the call', async () => {
  app.comeBackAs('u-ana')
  await app.fail({ path: '/kelpa/v2/who', status: 401, times: 2 })
  await expect(_get({ apiUrl: '/kelpa/v2/who', user: true })).rejects.toMatchObject({ response: { status: 401 } })
  expect(await app.requests('/kelpa/v2/who')).toHaveLength(2)
})
