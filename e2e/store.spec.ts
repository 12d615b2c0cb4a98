import type { Page } from '@playwright/test'
import { expect, test } from './journey'

const ANA = 'ana@example.com'
const SEARCH = '/kelpa/v2/product-gateway/search'

const openStore = (page: Page) => page.getByRole('tab', { name: 'Products' }).tap()
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
/** The products on the screen, in their order. */
const shown = (page: Page) => page.getByAltText(/./).filter({ visible: true })
const back = (page: Page) => page.getByRole('button', { name: 'Back' }).filter({ visible: true }).tap()

test('a heart set on a floor shows in the feed, in "My saved" and after a reload', async ({ app, page, world }) => {
  await app.signIn(ANA)
  await openStore(page)
  await expect(button(page, 'Save Linen Maxi Dress')).toHaveCount(2)
  await app.checkScreen()

  await button(page, 'Save Linen Maxi Dress').first().tap()
  await expect(button(page, 'Unsave Linen Maxi Dress')).toHaveCount(2)
  await world.fault({ path: '/kelpa/v2/product-gateway/collection/search', drop: true })
  await button(page, 'My saved').tap()
  await expect(page.getByRole('heading', { name: 'No Internet Connection' })).toBeVisible()
  await expect(page.getByText('SAVED', { exact: true })).toBeVisible() // no number that nobody knows
  await button(page, 'Refresh').tap()
  await expect(page.getByText('SAVED | 8')).toBeVisible()
  await expect(shown(page).first()).toHaveAccessibleName('Linen Maxi Dress')
  await app.checkScreen()

  await app.reload()
  await openStore(page)
  await expect(button(page, 'Unsave Linen Maxi Dress')).toHaveCount(2)

  await world.fault({ path: '/kelpa/v2/product-gateway/favorites/*', status: 500, times: 1, delayMs: 300 })
  await button(page, 'Unsave Linen Maxi Dress').last().tap()
  await expect(button(page, 'Save Linen Maxi Dress')).toHaveCount(2)
  await expect(button(page, 'Unsave Linen Maxi Dress')).toHaveCount(2)
})

test('a guest who taps a heart signs in, finds her search as it was, and all that she has saved', async ({
  app,
  page,
  world,
}) => {
  await app.open()
  await button(page, 'Search products in KELPA store').tap()
  const field = page.getByPlaceholder('Search').filter({ visible: true })
  await field.fill('shoes')
  await field.press('Enter')
  await button(page, 'Save Court Sneaker').tap()
  await page.getByPlaceholder('Email').fill(ANA)
  await page.getByPlaceholder('Password').fill('abcd1234')
  await button(page, 'Sign in').tap()

  await expect(button(page, 'Unsave Court Sneaker')).toBeVisible()
  await expect(button(page, 'Unsave Trail Runner')).toBeVisible()
  await expect(field).toHaveValue('shoes')
  const sneaker = Object.values(world.records.products).find(({ product }) => product.sku.title === 'Court Sneaker')
  await expect.poll(() => world.records.accounts['u-ana']?.savedProducts).toContain(sneaker?.product.sku.skuProductId)
})

test('search, recent searches, categories and orders work together, however late answers come', async ({
  app,
  page,
  world,
}) => {
  await app.signIn(ANA)
  await openStore(page)
  await world.fault({ path: SEARCH, delayMs: 1500, times: 1 })
  await page.getByRole('tab', { name: 'Women' }).tap()
  await expect(button(page, 'FILTER')).toBeVisible()
  await expect(page.getByRole('tab', { name: 'Women' })).toBeInViewport({ timeout: 500 })
  await expect(shown(page).nth(1)).toHaveAccessibleName('Wrap Midi Dress')

  await button(page, 'Search').tap()
  await app.checkScreen()
  await button(page, 'dress').tap()
  await expect(shown(page)).toHaveCount(8)
  await app.checkScreen()

  // The first answer comes when the second order is chosen already.
  await world.fault({ path: SEARCH, delayMs: 1500, times: 1 })
  for (const order of ['Price: high to low', 'Price: low to high']) {
    await button(page, 'SORT BY').tap()
    await page.getByRole('radio', { name: order }).tap()
  }
  await expect(shown(page).first()).toHaveAccessibleName('Garden Midi Dress')
  await page.waitForTimeout(1500)
  await expect(shown(page).first()).toHaveAccessibleName('Garden Midi Dress')
  await button(page, 'SORT BY').tap()
  await expect(page.getByRole('radio', { name: 'Price: low to high' })).toBeChecked()
  await button(page, 'Close').tap()

  await button(page, 'Women').tap()
  await page.getByRole('radio', { name: 'Shoes' }).tap()
  await expect(page.getByText('NOTHING')).toBeVisible()
  const field = page.getByPlaceholder('Search In Shoes').filter({ visible: true })
  await field.fill('runner')
  await field.press('Enter')
  await expect(shown(page).first()).toHaveAccessibleName(/Runner/)

  await back(page)
  await button(page, 'runner').tap({ trial: true })
  await button(page, 'Clear All').tap()
  await expect(button(page, 'runner')).toBeHidden()
  await expect(field).toBeVisible() // still for shoes
  await back(page)
  await expect(page.getByRole('tab', { name: 'Shoes' })).toHaveAttribute('aria-selected', 'true')
  await expect(shown(page).first()).toHaveAccessibleName('Court Sneaker')
})

test('a search from Home offers the categories also when they were lost at first and come late', async ({
  app,
  page,
  world,
}) => {
  const path = '/kelpa/v2/categories'
  await world.fault({ path, drop: true })
  await world.fault({ path, delayMs: 3000, times: 2 })
  await app.signIn(ANA)
  await app.allAnswered()
  await button(page, 'Search products in KELPA store').tap()
  await button(page, 'dress').tap()
  await button(page, 'FILTER').tap() // which asks for them too
  await expect(page.getByRole('checkbox', { name: 'Shoes' })).toBeVisible()
  await button(page, 'Apply').tap()
  await button(page, 'All').last().tap()
  await expect(page.getByRole('radio', { name: 'Shoes' })).toBeVisible()
})

test('a store without a network says so, and is there when the network is', async ({ app, page, world, context }) => {
  await world.fault({ path: '/auth/login', drop: true, times: 99 })
  await app.open() // as a visitor who can't become a guest
  await openStore(page)
  await app.allAnswered()
  await expect(page.getByRole('heading', { name: 'No Internet Connection' })).toBeVisible()
  await world.forgetFaults()
  await button(page, 'Refresh').tap()
  await expect(button(page, 'Save Linen Maxi Dress')).toHaveCount(2)

  await app.signIn(ANA)
  await openStore(page)
  await expect(button(page, 'Save Linen Maxi Dress')).toHaveCount(2)
  await page.getByRole('tab', { name: 'Home' }).tap()
  await context.setOffline(true)
  await openStore(page)
  const offline = page.getByRole('heading', { name: 'No Internet Connection' })
  await expect(offline).toBeVisible()
  await context.setOffline(false)
  await button(page, 'Refresh').tap()
  await expect(button(page, 'Save Linen Maxi Dress')).toHaveCount(2)

  await world.fault({ path: SEARCH, drop: true })
  await page.getByRole('tab', { name: 'Women' }).tap()
  await expect(offline).toBeVisible()
  await world.fault({ path: SEARCH, delayMs: 3000 })
  await button(page, 'Refresh').tap()
  await expect(offline).toBeHidden({ timeout: 2000 }) // while the answer is on its way
  await expect(button(page, 'Save Wrap Midi Dress')).toBeVisible()
})

test('pictures that do not come at first are asked for again', async ({ app, page }) => {
  await app.signIn(ANA)
  const refused = new Set<string>()
  await page.route('**/media/**', route => {
    const address = route.request().url()
    if (refused.has(address)) return route.continue()
    refused.add(address)
    return route.abort()
  })
  await openStore(page)
  const dress = page.getByAltText('Linen Maxi Dress', { exact: true }).first()
  await expect.poll(() => dress.evaluate((picture: HTMLImageElement) => picture.naturalWidth)).toBeGreaterThan(0)
  expect(refused.size).toBeGreaterThan(0)
})
