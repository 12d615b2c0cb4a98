/** @jest-environment node */
import type { LoginAnswer, UserRecord } from '@/types/account'
import { encrypted, newVisitor } from './visitor.fake'

describe('logins', () => {
  test('an access token is refused once it was revoked, and its refresh token brings a new one', async () => {
    const ana = newVisitor()
    const { data } = await ana.signIn('ana01')
    expect(await ana.get<UserRecord>('/user/kelpa/v2/who')).toMatchObject({ status: 200, body: { alias: 'ana' } })

    await ana.post('/_test/tokens', { account: 'u-ana', revoke: 'access' })
    expect((await ana.get('/user/kelpa/v2/who')).status).toBe(401)

    const refreshed = await ana.post<LoginAnswer>('/account/auth/refresh-token', { token: data.auth.refreshToken })
    ana.carry(refreshed.body.data.auth.accessToken)
    expect((await ana.get('/user/kelpa/v2/who')).status).toBe(200)
  })

  test('lifetimes hold for the logins to come, and a refused refresh says that the token expired', async () => {
    const ana = newVisitor()
    await ana.post('/_test/tokens', { accessSeconds: 0, refuseRefresh: true })
    const { data } = await ana.signIn('ana@example.com')

    expect((await ana.get('/user/kelpa/v2/who')).status).toBe(401)
    const refreshed = await ana.post<LoginAnswer>('/account/auth/refresh-token', { token: data.auth.refreshToken })
    expect(refreshed).toMatchObject({ status: 200, body: { meta: { code: 1017 } } })
  })

  test.each([
    ['ana01', 'wrong', 1009],
    ['nobody@example.com', 'abcd1234', 1004],
  ])('%s with the password "%s" is refused without a 401', async (name, password, code) => {
    expect(await newVisitor().signIn(name, password)).toMatchObject({ meta: { code } })
  })
})

test('a new creator signs up with the mailed code and can sign in afterwards', async () => {
  const guest = newVisitor()
  const email = 'mia@example.com'
  await guest.post('/account/auth/send-code', { to: email })
  const [mail] = (await guest.get<{ code: string }[]>(`/_test/outbox?to=${email}`)).body
  expect((await guest.post('/account/auth/verify-code', { to: email, code: '000000' })).body).toMatchObject({
    meta: { code: 1014 },
  })

  const proof = await guest.post<{ data: { token: string } }>('/account/auth/verify-code', {
    to: email,
    code: mail?.code,
  })
  const form = { username: 'mia', email, password: encrypted('s3cret-pass'), token: proof.body.data.token }
  expect((await guest.post('/account/auth/signup', { ...form, username: 'ANA01' })).body).toMatchObject({ code: 113 })
  expect((await guest.post('/account/auth/signup', form)).body).toMatchObject({ meta: { code: 0 } })

  await guest.signIn('mia', 's3cret-pass')
  expect((await guest.get('/user/kelpa/v2/who')).body).toMatchObject({ name: 'mia', email, isUpdateUserName: true })
})

test('a reset link works once, and only the new password logs in afterwards', async () => {
  const ana = newVisitor()
  await ana.post('/account/auth/forget-password', { email: 'ana@example.com' })
  const [mail] = (await ana.get<{ token: string }[]>('/_test/outbox?to=ana@example.com')).body
  const request = { token: mail?.token, password: encrypted('brand-new-1') }

  expect((await ana.post('/account/auth/reset-password', request)).body).toMatchObject({ meta: { code: 0 } })
  expect((await ana.post('/account/auth/reset-password', request)).body).toMatchObject({ code: 1002 })
  expect(await ana.signIn('ana01')).toMatchObject({ meta: { code: 1009 } })
  expect(await ana.signIn('ana01', 'brand-new-1')).toMatchObject({ meta: { code: 0 } })
})
