import type { Page } from '@playwright/test'
import { touch } from './finger'
import { expect, test } from './journey'

const ANA = 'ana@example.com'

test('a creator finds her figures, also without a network and before any answer', async ({
  app,
  page,
  context,
  world,
}) => {
  await app.signIn(ANA)
  await showsFigures(page)
  await app.checkScreen()

  await context.setOffline(true)
  await page.getByText('Data', { exact: true }).tap()
  await page.getByText('Home', { exact: true }).tap()
  const finger = await touch(page, { x: 200, y: 150 })
  await finger.moveTo({ x: 200, y: 450 })
  await finger.lift()
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeHidden()
  await showsFigures(page)

  await context.setOffline(false)
  await world.fault({ path: '/kelpa/*', hang: true, times: 100 })
  await app.reload()
  await showsFigures(page)
})

for (const [what, path] of [
  ['list of pages', '/kelpa/v2/bio/templates'],
  ['page', '/kelpa/v2/bio/templates/0'],
] as const) {
  test(`a ${what} whose answer was lost is there when she comes back to Home`, async ({ app, page, world }) => {
    await world.fault({ path, drop: true })
    await app.signIn(ANA)
    await app.allAnswered()
    await page.getByRole('tab', { name: 'Data' }).tap()
    await page.getByRole('tab', { name: 'Home' }).tap()
    await expect(page.getByText("Anna's shop👋")).toBeVisible()
    await expect(page.getByRole('button', { name: 'Edit Bio' })).toBeVisible()
  })
}

async function showsFigures(page: Page) {
  for (const text of ["Anna's shop👋", '$640.50', '$625.00', '$15.50']) {
    await expect(page.getByText(text, { exact: true })).toBeVisible()
  }
}

test('a pull at the top loads the figures anew, a short one does not', async ({ app, page, world }) => {
  await app.signIn('ana@example.com')
  await expect(page.getByText('$640.50')).toBeVisible()

  for (const [pull, loads] of [
    [60, 0],
    [300, 1],
  ] as const) {
    await page.waitForTimeout(500)
    await world.forgetRequests()
    const finger = await touch(page, { x: 200, y: 250 })
    await finger.moveTo({ x: 200, y: 250 + pull })
    await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeInViewport()
    await finger.lift()
    await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeHidden()
    expect(await world.requests('/kelpa/v3/metrics/user/core')).toHaveLength(loads)
  }
})

test('guests and new creators are shown the way to a page of their own', async ({ app, page }) => {
  await app.open()
  await page.getByRole('button', { name: 'Log in to check my bio' }).tap()
  await expect(page).toHaveTitle('KELPA')
  await expect(page.getByText('Home', { exact: true })).toBeHidden()

  await app.signIn('new@example.com')
  await page.getByRole('button', { name: 'Create my BIO' }).tap()
  await expect(page.getByRole('tab', { name: 'BIO' })).toHaveAttribute('aria-selected', 'true')
})

test('a product address becomes a link to copy; what pays nothing or fails says so every time', async ({
  app,
  page,
  context,
  world,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await app.signIn(ANA)
  const field = page.getByLabel('Product URL')
  const button = (title: string) => page.getByText(title, { exact: true })
  const notSupported = page.getByText('This site or retailers is not supported currently.')

  for (const address of ['https://unknown.example/p/1', 'https://unknown.example/p/2']) {
    await field.fill(address)
    await expect(notSupported).toBeHidden()
    await button('CREATE LINK').tap()
    await expect(notSupported).toBeVisible()
    await expect(field).toHaveValue(address)
  }
  await world.fault({ path: '/kelpa/v2/product-gateway/converts', status: 200, body: { data: { commission: {} } } })
  await field.fill('https://acmeshoes.example/p/linkless')
  await button('CREATE LINK').tap()
  await expect(notSupported).toBeVisible()

  await field.fill('https://acmeshoes.example/p/runner')
  await button('CREATE LINK').tap()
  await page.getByRole('button', { name: 'Commission details' }).tap()
  await page.getByRole('button', { name: 'Close' }).tap()
  await expect(page.getByText('Est.commission: up to 8%')).toBeVisible()
  await field.tap()
  await expect(page.getByText('This site is not eliglible')).toBeHidden()
  await app.checkScreen()
  await button('COPY LINK').tap()
  await expect(button('COPIED')).toBeVisible()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(await field.inputValue())

  await field.fill('https://pocketpress.example/p/1')
  await world.fault({ path: '/kelpa/v2/product-gateway/converts', drop: true })
  await button('CREATE LINK').tap()
  await expect(page.getByText('Please check your internet connection and try again.')).toBeVisible()
  await world.fault({ path: '/kelpa/v2/product-gateway/converts', status: 500 })
  await button('CREATE LINK').tap()
  await button('OK').tap()
  await expect(notSupported).toBeHidden()
  await button('CREATE LINK').tap()
  await expect(page.getByText('Price:')).toBeVisible()
})

test('the bootcamp opens lesson by lesson, also when Home was left before it came', async ({ app, page, world }) => {
  await world.fault({ path: '/kelpa/v1/creator/center', delayMs: 2000 })
  await app.open()
  await page.getByRole('tab', { name: 'Retailers' }).tap()
  await page.getByRole('tab', { name: 'Home' }).tap()
  await page.getByRole('button', { name: 'All lessons' }).tap()
  await page.getByRole('button', { name: 'Lesson 5' }).tap()
  await page.getByRole('button', { name: 'Page 2' }).tap()
  await expect(page.getByRole('dialog')).toBeVisible()
  await page.getByRole('dialog').tap()
  await expect(page.getByRole('dialog')).toBeHidden()
  await app.checkScreen()

  // A link may name one that is no longer given.
  await app.openScreen('Home')
  await world.fault({ path: '/kelpa/v1/creator/center', drop: true })
  await app.openScreen('BootcampDetail', { id: 'gone' })
  await page.getByRole('button', { name: 'Refresh' }).tap()
  await page.getByRole('button', { name: 'Lesson 5' }).tap()
  await expect(page.getByRole('button', { name: 'Page 2' })).toBeVisible()
})

test('the tax pop-up comes once a day', async ({ app, page }) => {
  await app.signIn('old@example.com')
  const popUp = page.getByRole('dialog', { name: 'Please submit your tax documents' })
  await app.checkScreen()
  await page.keyboard.press('Escape')
  await popUp.getByRole('button', { name: 'Close' }).tap()
  await expect(popUp).toBeHidden()
  await app.reload()
  await expect(page.getByText('Olivia 1👋')).toBeVisible()
  await expect(popUp).toBeHidden()
})

/** The next start of the app is the work of a push or a link, which is there before any screen. */
const startedBy = (page: Page, call: 'push' | 'link' | 'attribution', argument: unknown) =>
  page.addInitScript(
    ([call, argument]) => {
      Object.defineProperty(window, 'kelpaTest', {
        configurable: true,
        set(value: typeof window.kelpaTest) {
          Object.defineProperty(window, 'kelpaTest', { value })
          value[call](argument as never)
        },
      })
    },
    [call, argument] as const,
  )

test.describe('from outside', () => {
  const tap = { title: 'News', body: 'Look', messageId: 'm1', eventName: 'push_news' }

  for (const [way, call, argument, seen] of [
    // Android hands over no more of one that it has shown itself.
    ['a push', 'push', { messageId: 'm1', routerName: 'BootcampList' }, 'KELPA Bootcamp'],
    ['an app link', 'link', 'https://app.test/BIO/1', 'My Template'],
    ['a newsletter', 'link', 'https://app.test/open?source=email&routerName=Data/BootcampList', 'KELPA Bootcamp'],
    ['a link to a category', 'link', 'https://app.test/open?source=email&routerName=Product&categoryId=2', 'FILTER'],
    ['a link to a product', 'link', 'duvizizovov://ProductDetail?source=email&key=1700000000100', 'Linen Maxi Dress'],
    [
      'the attribution service',
      'attribution',
      { deepLinkStatus: 'FOUND', data: { path: '/app/BIO/1' } },
      'My Template',
    ],
  ] as const) {
    test(`${way} opens its page, whether the app runs or not`, async ({ app, page }) => {
      await app.signIn(ANA)
      await page.evaluate(([call, argument]) => window.kelpaTest[call](argument as never), [call, argument] as const)
      await expect(page.getByText(seen, { exact: true }).last()).toBeVisible()

      await startedBy(page, call, argument)
      await app.reload()
      await expect(page.getByText(seen, { exact: true }).last()).toBeVisible()
    })
  }

  test('a link that starts the app asks before it logs the creator out', async ({ app, page, world }) => {
    const { appLink } = await world.mailLink({ kind: 'resetPassword', email: ANA })
    await startedBy(page, 'link', appLink)
    await app.signIn(ANA)
    await expect(page.getByText('Log out and continue')).toBeVisible()
  })

  test('a tab is opened below all other screens, not once more above them', async ({ app, page }) => {
    await app.signIn(ANA)
    await app.openScreen('BootcampList')
    await page.evaluate(tap => window.kelpaTest.push(tap), { ...tap, routerName: 'BIO' })
    await expect(page.getByRole('tab', { name: 'BIO' })).toHaveAttribute('aria-selected', 'true')
    await expect(page.getByRole('tab', { name: 'Home', includeHidden: true })).toHaveCount(1)
  })

  test('a push to the store shows its feed, not what was searched for elsewhere', async ({ app, page }) => {
    await app.signIn(ANA)
    await page.getByRole('tab', { name: 'Products' }).tap()
    await expect(page.getByAltText('Court Sneaker')).toBeAttached()
    await page.getByRole('tab', { name: 'BIO' }).tap()
    await app.openScreen('BioSearchMySaved', { from: 'product' })
    await expect(page.getByRole('checkbox', { name: 'Trail Runner' })).toBeVisible()
    await page.evaluate(tap => window.kelpaTest.push(tap), { ...tap, routerName: 'Product' })
    await expect(page.getByAltText('Court Sneaker')).toBeAttached()

    await app.openScreen('BioSearchMySaved', { from: 'product' })
    await expect(page.getByRole('checkbox', { name: 'Trail Runner' })).toBeVisible()
    await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).tap()
    await expect(page.getByAltText('Court Sneaker')).toBeAttached()

    await app.openScreen('MySaved')
    await expect(page.getByText('SAVED | 7')).toBeVisible()
    await page.evaluate(() =>
      window.kelpaTest.link('https://app.test/open?source=email&routerName=Product&categoryId=2'),
    )
    await expect(page.getByText('SAVED | 7')).toHaveCount(0) // it has slid away
    await expect(page.getByRole('tab', { name: 'Shoes' })).toHaveAttribute('aria-selected', 'true')
    await expect(page.getByAltText('Court Sneaker')).toBeAttached()
    await page.evaluate(() => window.kelpaTest.link('duvizizovov://ProductDetail?source=email&key=1700000000107'))
    await expect(page.getByText('Everyday Tote', { exact: true }).last()).toBeVisible()
  })

  test("TikTok's answer connects the account", async ({ app, page, world }) => {
    await app.signIn('new@example.com')
    await expect(page.getByRole('button', { name: 'Create my BIO' })).toBeVisible()
    await page.evaluate(() => window.kelpaTest.tiktok({ authCode: 'tiktok-code' }))
    await expect.poll(() => world.records.accounts['u-new']?.user.tiktokUserName).toBeTruthy()
  })

  test('a newsletter waits for the first guest session', async ({ app, page, world }) => {
    await world.fault({ path: '/auth/login', delayMs: 1500 })
    await app.open()
    await page.evaluate(() => window.kelpaTest.link('https://app.test/open?source=email&routerName=BootcampList'))
    await expect(page.getByRole('button', { name: 'Lesson 1' })).toBeVisible()
  })

  test('whoever follows a sign-up link out of another account ends in the new one', async ({ app, page, world }) => {
    await app.signIn(ANA)
    await world.fault({ path: '/auth/login', delayMs: 1500 })
    const { appLink } = await world.mailLink({ kind: 'register', email: 'new@example.com' })
    await page.evaluate(link => window.kelpaTest.link(link), appLink)
    await page.getByText('Cancel', { exact: true }).tap()
    await showsFigures(page)
    await page.evaluate(link => window.kelpaTest.link(link), appLink)
    await page.getByText('Log out and continue').tap()
    await expect(page.getByRole('button', { name: 'Create my BIO' })).toBeVisible()
    await page.waitForTimeout(2000) // the guest login that the logout began has answered
    await app.openScreen('BootcampList')
    await page.evaluate(link => window.kelpaTest.link(link), appLink) // once more: it leads home
    await expect(page.getByRole('button', { name: 'Create my BIO' })).toBeVisible()
  })

  test('what names no page does nothing', async ({ app, page }) => {
    await app.signIn(ANA)
    await page.evaluate(tap => {
      const { link, push, attribution } = window.kelpaTest
      link('https://app.test/open?source=register')
      link('duvizizovov://x?source=register&webUri=x')
      link('https://app.test/open?source=resetPassword&webUri=%E0%A4%A')
      link('https://app.test/Nowhere/1')
      link('https://app.test/open?source=email&routerName=Nowhere')
      push({ ...tap, routerName: 'Nowhere' })
      push({ ...tap, messageId: 'm2', routerName: 'BootcampList', params: { a: 1 } })
      attribution({ deepLinkStatus: 'FOUND' })
    }, tap)
    await showsFigures(page)
  })
})
