import { waitFor } from '@testing-library/react-native'
import { appForEachTest } from '@/actions/appOnServices.fake'
import { rootStore } from '@/store/rootStore'
import { checkSignupUserName, registerAccount, sendEmailCode, verifyCode } from './signUp'

const app = appForEachTest('guest')

const { dispatch, getState } = rootStore

test('a visitor becomes a creator with a mailed code, a free name and a password', async () => {
  const { moveOn } = app
  const email = 'mia@example.com'
  await dispatch(sendEmailCode({ email, moveOn }))
  expect(app.visited.pop()).toEqual(['VerificationCode', { email }])
  expect(getState().sendCode.signUpcodeTimeStamp).toBeGreaterThan(0)

  const setErrordes = jest.fn()
  await dispatch(verifyCode({ email, code: '000000', moveOn, setErrordes }))
  expect(setErrordes).toHaveBeenLastCalledWith('Invalid code')
  await dispatch(verifyCode({ email, code: '123456', moveOn, setErrordes }))
  const [page, proof] = app.visited.pop() as [string, { token: string }]
  expect(page).toBe('CreatAccount')

  const isFree = (userName: string) => dispatch(checkSignupUserName({ userName })).unwrap()
  expect(await isFree('ana01')).toBe(false)
  expect(await isFree('mia')).toBe(true)
  await app.fail({ path: '/kelpa/v2/userinfo', drop: true })
  expect(await isFree('mia')).toBeUndefined()
  await app.fail({ path: '/kelpa/v2/userinfo', status: 403 })
  expect(await isFree('mia')).toBeNull() // asking again would bring nothing else

  const name = { markWrong: jest.fn() }
  const account = { email, password: 's3cret-pass', token: proof.token, emailRef: { current: name }, moveOn }
  await dispatch(registerAccount({ ...account, username: 'ana01' }))
  expect(name.markWrong).toHaveBeenCalledTimes(1)
  await dispatch(registerAccount({ ...account, username: 'mia' }))
  await waitFor(() => expect(app.visited).toEqual(['Home']))
  expect(getState().userInfo).toMatchObject({
    loginStatus: 'USERNAME_SIGN_IN',
    userInfoData: { data: { name: 'mia' } },
  })

  app.comeBackAs('guest') // as if the answer had been lost, and "Create" was pressed again
  await dispatch(registerAccount({ ...account, username: 'mia' }))
  await waitFor(() => expect(app.visited).toEqual(['Home', 'Home']))
  expect(getState().userInfo.loginStatus).toBe('USERNAME_SIGN_IN')
})

test('an address with an account is sent to sign in', async () => {
  const field = { markWrong: jest.fn() }
  const setBtnSignin = jest.fn()
  await dispatch(
    sendEmailCode({ email: 'ana@example.com', emailRef: { current: field }, setBtnSignin, moveOn: app.moveOn }),
  )
  expect(field.markWrong).toHaveBeenCalledWith('You prevlously signed up for KELPA.')
  expect(setBtnSignin).toHaveBeenCalledWith(true)
  expect(app.visited).toEqual([])
})
