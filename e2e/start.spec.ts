import type { Page } from '@playwright/test'
import { expect, test } from './journey'
import type { SavedState } from './phone'

test('the app opens on its five tabs', async ({ app, page }) => {
  await app.open()
  await expect(page.getByRole('tab')).toHaveText(['Home', 'BIO', 'Data', 'Products', 'Retailers'])
  await app.checkScreen()
})

const savedStates: Record<string, SavedState> = {
  'is damaged': { userInfo: '{"loginStatus":"ANON' },
  'is from an older build': { userInfo: {}, home: { creatorCenterData: null }, gone: [1] },
  'has 3 MB': { kelpaStore: { seen: 'x'.repeat(3_000_000) } },
}

for (const [kind, state] of Object.entries(savedStates)) {
  test(`a state that ${kind} opens the app`, async ({ app }) => {
    await app.saveState(state)
    await app.open()
    await app.reload()
  })
}

test('a browser that may keep nothing opens the app all the same', async ({ app, page }) => {
  app.expectError(/keeps nothing/)
  await page.addInitScript(() => {
    const refuse = () => {
      throw new Error('This browser keeps nothing')
    }
    Object.defineProperty(window, 'localStorage', { get: refuse })
    IDBFactory.prototype.open = refuse
  })
  await app.open()
})

/** Something that the app keeps for the next start. */
const search = (page: Page) => page.evaluate(() => window.kelpaTest.store.getState().product.searchProductListQuery)
const searchFor = (page: Page, payload: string) =>
  page.evaluate(
    payload => void window.kelpaTest.store.dispatch({ type: 'Product/setSearchProductListQuery', payload }),
    payload,
  )

test('an app whose database connection was ended goes on saving', async ({ app, page, context }) => {
  await app.open()
  await app.allAnswered()
  const browser = await context.newCDPSession(page)
  const { origin } = new URL(page.url())
  await browser.send('Storage.clearDataForOrigin', { origin, storageTypes: 'indexeddb' })
  await searchFor(page, 'dress')
  await app.reload()
  expect(await search(page)).toBe('dress')
})

test('the app opens while another tab stands still in the middle of saving', async ({ app, page, context }) => {
  await app.open()
  await app.allAnswered()
  await page.evaluate(() => {
    const { put } = IDBObjectStore.prototype
    IDBObjectStore.prototype.put = function (...entry) {
      IDBObjectStore.prototype.put = put
      queueMicrotask(() => {
        for (const end = Date.now() + 5000; Date.now() < end; );
      })
      return put.apply(this, entry)
    }
  })
  await searchFor(page, 'dress')
  const other = await context.newPage()
  await other.waitForTimeout(500)
  await other.goto('/')
  await expect(other.getByText('BIO', { exact: true })).toBeAttached({ timeout: 4000 })
  await other.close()
})

test('an app that breaks twice right after its start begins anew, still signed in', async ({ app, page }) => {
  app.expectError(/broken/)
  page.on('dialog', dialog => dialog.accept())
  await app.signIn('ana@example.com')
  await searchFor(page, 'dress')
  await app.reload()
  await app.reload()

  for (const kept of ['dress', 'dress', '']) {
    expect(await search(page)).toBe(kept)
    const restart = page.waitForEvent('load')
    await page.evaluate(() => {
      document.getElementById('root')?.replaceChildren()
      setTimeout(() => {
        throw new Error('broken')
      })
    })
    await restart
    await expect(page.getByText('BIO', { exact: true })).toBeVisible()
  }
  await expect(page.getByRole('button', { name: 'Sign in' })).toBeHidden()
})

test('a Home that breaks over what another build has kept comes back whole, still signed in', async ({ app, page }) => {
  app.expectError(/TypeError/)
  await app.signIn('ana@example.com')
  await app.saveState({ home: { creatorCenterData: [{}] } })
  await app.open()
  await expect(page.getByText('KELPA Bootcamp')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Sign in' })).toBeHidden()
})

test("the browser's back button leaves screen by screen", async ({ app, page }) => {
  const title = (name: string) => page.getByRole('heading', { name, exact: true })
  await app.signIn('ana@example.com')
  await page.getByRole('tab', { name: 'Data' }).tap()
  await app.openScreen('Earnings')
  await app.openScreen('PendingEarnings')
  await page.goBack()
  await expect(title('My Earnings')).toBeVisible()
  await app.openScreen('FailedEarnings')
  await page.getByRole('button', { name: 'Back' }).tap()
  await expect(title('My Earnings')).toBeVisible()
  await page.goBack()
  await expect(title('INSIGHTS')).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true')

  await app.openScreen('BootcampList')
  await page.reload()
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true')
  await app.openScreen('WebViewScreen')
  await page.goBack()
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
})

test('a wide window shows the app in a phone of its own', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 })
  await page.goto('/')
  const phone = page.frameLocator('iframe')
  await phone.getByRole('tab', { name: 'Retailers' }).click()
  await expect(phone.getByText('Recommended for you')).toBeVisible()
})

test('nothing but an update leads past a forced one', async ({ app, page, world }) => {
  world.records.version = { name: '1.9.0', forceUpdate: true }
  await app.open()
  await expect(page.getByRole('alertdialog', { name: 'New Version' })).toContainText('V1.9.0')
  await app.checkScreen()
  await page.keyboard.press('Escape')
  await page.mouse.click(10, 10)
  await expect(page.getByText('New Version')).toBeVisible()
})

test('a screen whose code was out of reach comes with the network, at the next visit or at a press', async ({
  app,
  page,
  context,
}) => {
  const isLost = () => expect(page.getByRole('heading', { name: 'No Internet Connection' })).toBeVisible()
  await app.open()
  const browser = await context.newCDPSession(page)
  await browser.send('Network.clearBrowserCache') // another journey may have opened it
  await context.setOffline(true)
  await page.getByRole('tab', { name: 'Retailers' }).tap()
  await isLost()
  await context.setOffline(false)
  await expect(page.getByText('Recommended for you')).toBeVisible()

  // A script of the browser's extension makes no new release.
  await page.evaluate(() => {
    document.head.append(Object.assign(document.createElement('script'), { defer: true, src: 'data:,' }))
  })
  await page.route(/_expo/, route => route.abort())
  await page.getByRole('tab', { name: 'Products' }).tap()
  await isLost()
  await page.getByRole('tab', { name: 'Home' }).tap()
  await page.getByRole('button', { name: 'Sign in' }).tap()
  await isLost()
  await page.unroute(/_expo/)
  await page.getByRole('button', { name: 'Refresh' }).tap()
  await expect(page.getByText('WELCOME TO KELPA!')).toBeVisible()
  await page.goBack()
  await page.getByRole('tab', { name: 'Products' }).tap()
  await expect(page.getByRole('button', { name: 'New this week' })).toBeVisible()
})

test('a browser that has the app asks for no part of it anew', async ({ app, page }) => {
  await app.open()
  const asked: string[] = []
  page.on('response', response => response.status() === 304 && asked.push(response.url()))
  await app.reload()
  expect(asked.filter(address => address.endsWith('.js'))).toEqual([])
})

test('a page that a release has replaced says so where it lacks the code of a screen, and starts anew at a press', async ({
  app,
  page,
  context,
}) => {
  await app.open()
  await page.route(/_expo/, route => route.fulfill({ status: 404 }))
  await page.route('/', async route => {
    if (!route.request().isNavigationRequest()) return route.fulfill({ body: 'a newer page' })
    await page.unroute(/_expo/)
    await route.continue()
  })
  await page.getByRole('button', { name: 'Sign in' }).tap()
  const newVersion = page.getByRole('heading', { name: 'New Version' })
  await expect(newVersion).toBeVisible()
  await context.setOffline(true)
  await expect(page.getByRole('heading', { name: 'No Internet Connection' })).toBeVisible()
  await context.setOffline(false)
  await expect(newVersion).toBeVisible()
  const newPage = page.waitForEvent('load')
  await page.getByRole('button', { name: 'Refresh' }).tap()
  await newPage
  await page.getByRole('button', { name: 'Sign in' }).tap()
  await expect(page.getByText('WELCOME TO KELPA!')).toBeVisible()
})

test('a screen whose code is slow to come shows that it is on its way', async ({ app, page }) => {
  await app.open()
  await page.route(/_expo/, () => {})
  await page.getByRole('button', { name: 'Sign in' }).tap()
  await expect(page.getByRole('progressbar', { name: 'Loading' }).locator('[aria-hidden] > *')).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).tap()
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
})

test('a dialog whose code could not be fetched at first still comes', async ({ app, page, world }) => {
  const dialogCode = /DialogBox-/
  await page.route(dialogCode, route => route.abort())
  await world.fault({ path: '/kelpa/v1/creator/center', status: 500 })
  await app.open()
  await page.waitForTimeout(1000)
  await page.unroute(dialogCode)
  await expect(page.getByText('Internal Server Error')).toBeVisible()
})
