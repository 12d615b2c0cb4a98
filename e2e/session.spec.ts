import { expect, test } from './journey'
import type { World } from './services'

const VERSION = '/kelpa/v1/version/newest'
const LOGIN = '/auth/login'
const REFRESH = '/auth/refresh-token'

/** What the services answered, in order of arrival, but for what only some starts ask. */
const answers = async (world: World) =>
  (await world.requests())
    .filter(({ path }) => [VERSION, LOGIN, REFRESH].includes(path))
    .map(({ path, status }) => `${path} ${status}`)

test('a first start makes one guest, and everything else follows as this guest', async ({ app, world }) => {
  await app.open()
  await expect.poll(() => answers(world)).toEqual([`${LOGIN} 200`, `${VERSION} 200`])
  await app.reload()
  await expect.poll(() => answers(world)).toEqual([`${LOGIN} 200`, `${VERSION} 200`, `${VERSION} 200`])

  const [login, ...others] = await world.requests()
  expect(login?.path).toBe(LOGIN)
  expect(new Set(others.map(({ account }) => account)).size).toBe(1)
  expect(new Set(others.map(({ headers }) => headers['x-qv-app-device-id']))).toEqual(
    new Set([expect.stringMatching(/^.{32}$/)]),
  )
})

test('a guest who gets no new token goes on as another guest', async ({ app, world }) => {
  await app.open()
  await expect.poll(() => answers(world)).toHaveLength(2)
  await world.forgetRequests()

  await world.tokens({ revoke: 'access', refuseRefresh: true })
  await app.reload()
  await expect
    .poll(() => answers(world))
    .toEqual([`${VERSION} 401`, `${REFRESH} 200`, `${LOGIN} 200`, `${VERSION} 200`])
})

for (const [trouble, fault] of Object.entries({
  fails: { status: 500 },
  'breaks off': { drop: true },
  'never answers': { hang: true },
})) {
  test(`a guest login that ${trouble} is made again at the next start`, async ({ app, world }) => {
    await world.fault({ path: LOGIN, ...fault })
    await app.open()
    await expect.poll(() => answers(world)).toHaveLength(1)
    await app.reload()
    await expect.poll(() => answers(world)).toEqual([expect.anything(), `${LOGIN} 200`, `${VERSION} 200`])
  })
}
