import type { Page } from '@playwright/test'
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

test('a login lasts on a phone whose clock is months ahead', async ({ app, page, world }) => {
  await page.clock.install({ time: Date.now() + 100 * 24 * 3_600_000 })
  await app.open()
  await page.getByRole('button', { name: 'Sign in' }).tap()
  await page.getByPlaceholder('Email').fill('ana@example.com')
  await page.getByPlaceholder('Password').fill('abcd1234')
  await page.getByRole('button', { name: 'Sign in', exact: true }).tap()
  await expect(page.getByPlaceholder('Password')).toBeHidden()
  await app.reload()
  await app.allAnswered()
  await expect(page.getByRole('button', { name: 'Sign in' })).toBeHidden()
  expect(await answers(world)).not.toContain(`${REFRESH} 200`)
})

/** Her tokens run out while the app is open; the next request leads to "SignIn". */
async function endSession(page: Page) {
  await page.evaluate(() => {
    const { getState, dispatch } = window.kelpaTest.store
    const expired = { ...getState().userInfo.tokenInfoData, accessTokenExpires: 1, refreshTokenExpires: 1 }
    dispatch({ type: 'User/setTokenInfo', payload: expired })
  })
  await page.clock.fastForward(31_000) // reports are sent every half minute
}

test('a creator whose session ends finds every screen whole after her next login', async ({ app, page }) => {
  await page.clock.install()
  await app.signIn('ana@example.com')
  const openSaved = async () => {
    await app.openScreen('MySaved')
    await page.getByRole('img', { name: 'Last Season Tote' }).first().tap()
    await expect(page.getByText('YOU MIGHT ALSO LIKE')).toBeVisible()
  }
  for (const screen of ['BioEdit', 'Retailers', 'MySaved', openSaved, 'ProfileName'] as const) {
    await (typeof screen === 'string' ? app.openScreen(screen) : screen())
    const before = await app.restingPage()
    await endSession(page)
    await page.getByPlaceholder('Email').fill('ana@example.com')
    await page.getByPlaceholder('Password').fill('abcd1234')
    await page.getByRole('button', { name: 'Sign in', exact: true }).tap()
    await expect(page.getByPlaceholder('Password')).toBeHidden()
    await expect.poll(app.restingPage).toBe(before)
  }

  await endSession(page)
  await page.getByRole('button', { name: 'Close' }).tap()
  await expect(page.getByRole('button', { name: 'Log in to check my bio' })).toBeVisible()
})

test('a link or push to a screen that is open already shows it whole', async ({ app, page }) => {
  const push = (routerName: string) =>
    page.evaluate(tap => window.kelpaTest.push(tap), { title: 'News', body: 'For you', messageId: '1', routerName })
  const back = () => page.getByRole('button', { name: 'Back' }).last().tap()
  // a link opens it anew, while the former one still fades away
  const rewards = page.getByText('$12.50').last()
  const order = page.getByText('Order id: KX-4005').first()

  await app.signIn('ana@example.com')
  for (const time of ['first', 'second']) {
    await page.evaluate(time => window.kelpaTest.link(`app://Fission?source=email&campaign=${time}`), time)
    await expect(rewards).toBeVisible()
    await app.restingPage()
    await expect(rewards).toBeVisible()
  }

  await app.openScreen('PendingEarnings')
  await expect(order).toBeVisible()
  await push('Fission')
  await expect(rewards).toBeVisible()
  await push('PendingEarnings')
  await expect(order).toBeVisible()
  await back()
  await expect(rewards).toBeVisible()
  await back()
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
})
