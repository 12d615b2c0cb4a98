import { waitFor } from '@testing-library/react-native'
import { appForEachTest } from '@/actions/appOnServices.fake'
import { StorageUtil } from '@/core/storage/StorageUtil'
import { rootStore } from '@/store/rootStore'
import { setSignInJumpTo } from '@/store/userInfo'
import { setLoginCallBackArrTemp } from './session'
import { anonyLog, appleLogAuth, auth, editUserInfo } from './signIn'

const app = appForEachTest()

const { dispatch } = rootStore
const userInfo = () => rootStore.getState().userInfo

/** Fills the sign-in form and presses "Sign in"; gives what the form shows afterwards. */
async function signIn(username: string, password = 'abcd1234') {
  const form = { password, error: '' }
  const setErrorText = (text: string) => {
    form.error = text
  }
  const setPassword = (text: string) => {
    form.password = text
  }
  await dispatch(auth({ username, password, setErrorText, setPassword, moveOn: app.moveOn }))
  return form
}

describe('a guest login', () => {
  test('is made once for all who ask at the same time, and then runs what waited for it', async () => {
    const ran: string[] = []
    const note = (name: string) => () => ran.push(`${name} as ${userInfo().loginStatus}`)
    setLoginCallBackArrTemp([note('parked')])
    await Promise.all([
      dispatch(anonyLog({ callBackArr: [{ function: note('categories') }] })),
      dispatch(anonyLog({ callBackArr: [{ function: note('floors') }] })),
    ])
    expect(await app.requests('/auth/login')).toHaveLength(1)
    expect(ran).toEqual(['categories as ANONYMOUS', 'parked as ANONYMOUS', 'floors as ANONYMOUS'])
  })

  test.each([
    ['refuses', { meta: { code: 1006 }, data: {} }],
    ['sends no token', { meta: { code: 0 }, data: { account: { id: 'u-1' } } }],
  ])('leaves no trace when the service %s, and the next one counts', async (_, body) => {
    await app.fail({ path: '/auth/login', status: 200, body })
    await dispatch(anonyLog())
    expect(userInfo()).toMatchObject({ loginStatus: 'NONE', anonymousTokenInfo: {} })
    await dispatch(anonyLog())
    expect(userInfo().loginStatus).toBe('ANONYMOUS')
  })

  test('that answers after somebody has signed in leaves them signed in', async () => {
    await app.fail({ path: '/auth/login', delayMs: 150 })
    const guest = dispatch(anonyLog())
    await waitFor(async () => expect(await app.requests('/auth/login')).toHaveLength(1))
    expect(await signIn('ana01')).toMatchObject({ error: '' })
    await guest
    expect(userInfo().loginStatus).toBe('USERNAME_SIGN_IN')
    expect(userInfo().anonymousTokenInfo.access_token).toBeTruthy()
  })
})

describe('signing in', () => {
  test.each([
    ['', ['back']],
    ['Home', ['Home']],
    ['MySaved', ['Product', 'MySaved']],
  ] as const)('loads the creator and goes on to "%s"', async (target, visited) => {
    await StorageUtil.save('fcmToken', 'push-1')
    dispatch(setSignInJumpTo(target))
    expect(await signIn('ana@example.com')).toEqual({ error: '', password: 'abcd1234' })
    await waitFor(() => expect(app.visited).toEqual(visited))

    expect(userInfo().userInfoData).toMatchObject({ data: { alias: 'ana' } })
    const [login] = await app.requests('/auth/login')
    expect(login).toMatchObject({ headers: { 'x-kelpa-p-token': 'push-1' }, passwords: { password: 'abcd1234' } })
    expect(JSON.stringify(login?.body)).not.toContain('abcd1234')
  })

  test.each([
    ['a wrong password', {}],
    ['services that are down', { status: 500 }],
    ['no connection', { drop: true }],
  ])('with %s empties the password and says so', async (_, fault) => {
    await app.fail({ path: '/auth/login', ...fault })
    expect(await signIn('ana01', 'wrong')).toEqual({ error: 'Invalid email or password.', password: '' })
    expect(userInfo().loginStatus).toBe('NONE')
    expect(rootStore.getState().loading.loadingVisible).toEqual([])
  })

  test.each([
    ['apple-new', [['AppleLog', { accountId: 'u-apple-new' }]]],
    ['apple-known', ['Home']],
  ])('with Apple asks a new creator for a name: %s', async (authorizationCode, visited) => {
    await dispatch(appleLogAuth({ authorizationCode, moveOn: app.moveOn }))
    await waitFor(() => expect(app.visited).toEqual(visited))
    expect(userInfo().loginStatus).toBe('APPLE_SIGN_IN')
  })

  test('with Apple takes a name for given when only the answer to that was lost', async () => {
    await dispatch(appleLogAuth({ authorizationCode: 'apple-new', moveOn: app.moveOn }))
    for (let tries = 0; tries < 2; tries++) await dispatch(editUserInfo({ username: 'nina-shops', moveOn: app.moveOn }))
    expect(app.visited.slice(1)).toEqual(['Home', 'Home'])
  })
})
