import type { Page } from '@playwright/test'
import { expect, test } from './journey'

const ANA = 'ana@example.com'
const LIST = '/kelpa/v2/retailers'
const CONVERT = '/kelpa/v2/product-gateway/converts'

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true })
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const shop = (page: Page) => page.frameLocator('iframe')
/** Taps something in the shop once it has slid in. */
async function browse(page: Page, name: string) {
  await button(page, 'Create link').tap({ trial: true })
  await shop(page).getByRole('link', { name }).tap()
  await expect(shop(page).getByRole('heading', { name })).toBeVisible()
}
const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) })

async function openList(page: Page) {
  await tab(page, 'Retailers').tap()
  await button(page, 'All retailers').tap()
  await expect(row(page, 'Acme Shoes')).toBeVisible()
}

test('tabs, orders and searches end with the rows of the last wish', async ({ app, page, world }) => {
  await app.signIn(ANA)
  await openList(page)
  await expect(page.getByText('Retailers｜17')).toBeVisible()
  await app.checkScreen()

  await world.fault({ path: LIST, delayMs: 1200, times: 1 })
  await tab(page, 'Amount').tap()
  await tab(page, 'Rate').tap()
  await button(page, 'SORT BY').tap()
  await page.getByRole('radio', { name: 'Commission Rate: high to low' }).tap()
  await page.waitForTimeout(1500)
  await expect(tab(page, 'Rate')).toHaveAttribute('aria-selected', 'true')
  await expect(page.getByRole('button', { name: /%$/ }).first()).toHaveText('Fable Beauty20%')

  await tab(page, 'Amount').tap()
  await expect(row(page, 'Bolt Bank')).toHaveText('Bolt BankUp to $5')
  await expect(page.getByText('Retailers｜3')).toBeVisible()

  const field = page.getByRole('textbox', { name: 'Search' })
  await field.fill('bolt')
  await field.press('Enter')
  await expect(page.getByText('Retailers｜0')).toBeVisible()
  await expect(page.getByText('THIS RETAILER IS STILL')).toBeVisible()
  await expect(button(page, 'SORT BY')).toBeHidden()
  await app.checkScreen()
  await tab(page, 'Amount').tap()
  await expect(row(page, 'Bolt Bank')).toBeVisible()

  await world.forgetRequests()
  await world.fault({ path: LIST, delayMs: 800, times: 1 })
  await tab(page, 'Amount').tap()
  await tab(page, 'Rate').tap() // known to be empty: nothing is asked, and the late answer changes nothing
  await page.waitForTimeout(1000)
  await expect(page.getByText('THIS RETAILER IS STILL')).toBeVisible()
  expect(await world.requests(LIST)).toHaveLength(1)

  await field.fill('nobody')
  await field.press('Enter')
  await expect(tab(page, 'Rate')).toBeHidden()
  await expect(page.getByText('THIS RETAILER IS STILL')).toBeVisible()

  await world.fault({ path: LIST, drop: true, times: 1 })
  await field.fill('acme')
  await field.press('Enter')
  await button(page, 'Refresh').tap()
  await expect(page.getByText('Retailers｜17')).toBeVisible()

  await world.fault({ path: LIST, drop: true, times: 1 })
  await tab(page, 'Amount').tap()
  await button(page, 'Refresh').tap()
  await expect(page.getByText('Retailers｜3')).toBeVisible()
})

test('a shop is browsed, and the page in view becomes a link', async ({ app, context, page, world }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await app.signIn(ANA)
  await openList(page)
  await row(page, 'Acme Shoes').tap()
  await expect(shop(page).getByRole('heading', { name: 'New in' })).toBeVisible()
  await browse(page, 'Air Runner 2')
  await shop(page)
    .locator('body')
    .evaluate(body => body.append('Still the same page'))

  await button(page, 'Create link').tap()
  const sheet = page.getByRole('dialog', { name: 'Your link' })
  await expect(sheet).toContainText('Up to 8%')
  await app.checkScreen()
  await button(page, 'Copy link').tap()
  await expect(page.getByText('Product link copied to clipboard.')).toBeVisible()
  const [conversion] = await world.requests(CONVERT)
  expect(conversion?.body).toMatchObject({ productUrl: expect.stringMatching(/\/p\/air-runner-2$/) })
  const link = await page.evaluate(() => navigator.clipboard.readText())
  await button(page, 'KELPA Link').tap()
  await expect(sheet).toBeHidden()

  await world.fault({ path: CONVERT, status: 500 })
  await button(page, 'Create link').tap()
  await button(page, 'ok').tap() // one alert for one failure

  await button(page, 'Commission').tap()
  await button(page, 'Commission Rate').tap()
  await expect(shop(page).getByText('Still the same page')).toBeVisible()
  await button(page, 'Refresh').tap()
  await expect(shop(page).getByText('Still the same page')).toBeHidden()
  await expect(shop(page).getByRole('heading', { name: 'Air Runner 2' })).toBeVisible()

  for (const [way, heading] of [
    ['Previous page', 'New in'],
    ['Next page', 'Air Runner 2'],
  ] as const) {
    await button(page, way).tap()
    await expect(shop(page).getByRole('heading', { name: heading })).toBeVisible()
  }
  // The first page shows no single product: it gives another link, also while it is still on its way.
  await world.fault({ path: '/pages/*', hang: true })
  await button(page, 'Previous page').tap()
  await button(page, 'Create link').tap()
  await button(page, 'Copy link').tap()
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).not.toBe(link)
  await button(page, 'KELPA Link').tap()
  await expect(sheet).toBeHidden()

  // However many pages were open, the browser's back button leaves the shop.
  await page.waitForTimeout(500)
  await page.goBack()
  await expect(row(page, 'Acme Shoes')).toBeVisible()
})

test('a guest signs in for a link, and gets it for the page that was open', async ({ app, page, world }) => {
  await app.open()
  // From Home, as a link leads there: the sheet does not depend on the Retailers tab.
  await page.evaluate(() => window.kelpaTest.attribution({ deepLinkStatus: 'FOUND', data: { path: '/app/Retailers' } }))
  await row(page, 'Acme Shoes').tap()
  await browse(page, 'Trail Runner')
  await button(page, 'Create link').tap()
  await page.getByPlaceholder('Email').fill(ANA)
  await page.getByPlaceholder('Password').fill('abcd1234')
  await button(page, 'Sign in').tap()

  await expect(page.getByRole('dialog', { name: 'Your link' })).toBeVisible()
  const conversions = await world.requests(CONVERT)
  expect(conversions.map(({ body }) => body)).toEqual([
    expect.objectContaining({ productUrl: expect.stringContaining('/p/trail-runner') }),
  ])
})

test('a shop gives links also while a page is being edited', async ({ app, page }) => {
  await app.signIn(ANA)
  await button(page, 'Edit Bio').tap()
  await button(page, 'Shop').tap({ trial: true })
  await page.evaluate(() => window.kelpaTest.attribution({ deepLinkStatus: 'FOUND', data: { path: '/app/Retailers' } }))
  await row(page, 'Acme Shoes').tap()
  await browse(page, 'Trail Runner')
  await app.openScreen('BioSearchMySaved') // adds to her page
  await expect(page.getByRole('checkbox').first()).toBeVisible()
  await button(page, 'Back').tap()
  await button(page, 'Create link').tap()
  await expect(page.getByRole('dialog', { name: 'Your link' })).toBeVisible()
})

test("a product of a retailer's shop joins the creator's own, with each step explained", async ({
  app,
  page,
  world,
}) => {
  await app.signIn('old@example.com')
  await button(page, 'Close').tap()
  await button(page, 'Edit Bio').tap()
  await button(page, 'Got it').tap()
  await button(page, 'Shop').tap()
  await button(page, 'Add a listing').tap()
  await button(page, 'Retailers').tap()
  await expect(page.getByRole('dialog', { name: 'Add from retailers' })).toBeVisible()
  await button(page, 'Got it').tap()
  await row(page, 'Acme Shoes').tap()
  await expect(page.getByRole('dialog', { name: 'Turn the URL into an affiliated one' })).toBeVisible()
  await button(page, 'Got it').tap()
  await browse(page, 'Air Runner 2')

  await button(page, 'Create link').tap()
  await expect(page.getByRole('dialog', { name: 'Add the products' })).toBeVisible()
  await button(page, 'Got it').tap()
  await page.getByRole('checkbox', { name: 'Air Runner 2' }).tap()
  await button(page, 'Add Product ｜ 1').tap()
  await expect
    .poll(() => world.records.accounts['u-old']?.feed.map(({ data }) => 'sku' in data && data.sku.title))
    .toContain('Air Runner 2')
})

test("the tab's floors lead to shops, terms and codes", async ({ app, context, page, world }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  const amount = { method: 'Amount', currencySymbol: 'CA$', displayCommissionRate: '120' }
  Object.assign(world.records.retailers['r-everly-atelier'] ?? {}, amount)
  await app.signIn(ANA)
  await openList(page)
  await button(page, 'Terms of Acme Shoes').tap()
  await button(page, 'All of 5%').tap()
  await expect(page.getByText(/Orders with more than three pairs/)).toBeInViewport({ ratio: 1 })
  await app.checkScreen()
  await page.getByRole('link', { name: 'https://acmeshoes.example/' }).tap()
  await expect(page.locator('iframe')).toBeVisible()
  await button(page, 'Close').tap()
  await expect(page.getByText('Pending period')).toBeVisible()
  await button(page, 'Close').tap()
  await button(page, 'Back').tap()

  await app.checkScreen()
  const amounts = page.getByText(/^Up to CA\$120$/)
  await expect(amounts).toHaveCount(3)
  const shown = await amounts.evaluateAll(texts => texts.map(text => text.scrollWidth <= text.clientWidth))
  expect(shown).toEqual([true, true, true])
  await button(page, 'Copy SLOW15').first().tap()
  await expect(page.getByText('Copied.')).toBeVisible()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('SLOW15')

  // The retailer that was looked at before does not take the place of one that can't be found.
  await world.fault({ path: '/kelpa/v2/retailers/search', drop: true, times: 1 })
  await button(page, 'Offer 1').tap()
  await expect(page.getByText('No Internet Connection')).toBeVisible()
  await button(page, 'Refresh').first().tap()
  await expect(shop(page).getByText('Acme Shoes')).toBeVisible()
  await button(page, 'Close').tap()
  await expect(page.locator('iframe')).toBeHidden()
})
