/** @jest-environment node */
import { createServer } from './createServer'
import { newVisitor } from './visitor.fake'

const mark = { key: 'app_saveGuide_createShop', value: 'true' }

test('a failed write changes nothing, and the next one gets through', async () => {
  const nina = newVisitor()
  await nina.signIn('nina-new')
  await nina.post('/_test/faults', {
    method: 'POST',
    path: '/kelpa/v1/remotestorage/*',
    status: 500,
    body: { code: 3 },
  })

  expect(await nina.post('/main/kelpa/v1/remotestorage/bio', mark)).toEqual({ status: 500, body: { code: 3 } })
  expect(await nina.get(`/main/kelpa/v1/remotestorage/bio/${mark.key}`)).toMatchObject({
    status: 404,
    body: { code: 5 },
  })

  await nina.post('/main/kelpa/v1/remotestorage/bio', mark)
  expect((await nina.get(`/main/kelpa/v1/remotestorage/bio/${mark.key}`)).body).toMatchObject({ value: 'true' })
})

test('the log names the asking account and tells encrypted passwords in plain', async () => {
  const nina = newVisitor()
  await nina.signIn('nina-new')
  await nina.get('/user/kelpa/v2/who')

  const log = (await nina.get<object[]>('/_test/requests')).body
  expect(log).toMatchObject([
    { number: 1, base: 'account', path: '/auth/login', passwords: { password: 'abcd1234' }, status: 200 },
    { number: 2, base: 'user', path: '/kelpa/v2/who', account: 'u-new' },
  ])
})

test.each([
  ['http://localhost:8081', 200],
  ['http://192.168.1.20:8081', 200],
  ['http://devbox:5000', 200],
  ['https://10.example.com', 403],
  ['null', 403],
])('a page of %s gets a %i', async (origin, status) => {
  const { server } = createServer()
  const answer = await server.inject({ url: '/_test/requests', headers: { origin, host: 'devbox:4100' } })
  expect(answer.statusCode).toBe(status)
})

test('a patch changes any record, and a reset brings the seeded world back', async () => {
  const ana = newVisitor()
  const patch = '{"version":{"forceUpdate":true},"accounts":{"u-ana":null},"__proto__":{"seed":"empty"}}'
  await ana.ask('PATCH', '/_test/state', JSON.parse(patch))
  expect(ana.world.version).toEqual({ name: '1.8.0', forceUpdate: true })
  expect({}).not.toHaveProperty('seed')
  expect(await ana.signIn('ana01')).toMatchObject({ meta: { code: 1004 } })

  await ana.post('/_test/reset')
  expect(ana.world.version.forceUpdate).toBe(false)
  expect(await ana.signIn('ana01')).toMatchObject({ meta: { code: 0 } })
})
