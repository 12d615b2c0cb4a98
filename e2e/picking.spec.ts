import type { Page } from '@playwright/test'
import { expect, test } from './journey'
import type { World } from './services'

const SEARCH = '/kelpa/v2/product-gateway/search'

const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', typeof name === 'string' ? { name, exact: true } : { name })
    .last()
    .click()

const row = (page: Page, name: string) => page.getByRole('checkbox', { name })

async function searchFor(page: Page, query: string) {
  const field = page.getByRole('textbox', { name: 'Search' })
  await field.fill(query)
  await field.press('Enter')
}

/** Opens the ways to find products for a post that has none. */
async function addToEmptyPost(page: Page) {
  await press(page, 'Edit Bio')
  const empty = page.getByRole('button', { name: /^Delete/ }).first()
  const add = empty.locator('..').getByRole('button', { name: 'Add products' })
  await add.scrollIntoViewIfNeeded() // which lays the shop's tabs over the top of the page
  await add.click()
}

/** How many products stand on posts, and how many by themselves. */
function shopOf({ records }: World) {
  const feed = records.accounts['u-ana']?.feed ?? []
  const onPosts = feed.reduce((sum, { type, data }) => sum + (type === 'Post' ? data.products.length : 0), 0)
  return { onPosts, alone: feed.filter(({ type }) => type === 'Product').length }
}

test('a post gets its products by keyword, by recommendation and from the saved ones', async ({ app, page, world }) => {
  const { onPosts } = shopOf(world)
  await app.signIn('ana@example.com')
  await addToEmptyPost(page)

  await press(page, 'Search')
  await app.checkScreen()
  await searchFor(page, 'dress')
  await row(page, 'Garden Midi Dress').click()
  await row(page, 'Linen Maxi Dress').click()
  await expect(page.getByText('You can add 22 more products to this post.')).toBeVisible()
  await app.checkScreen()
  await press(page, 'Add to post ｜ 2')
  await expect(page.getByText('Post published.')).toBeVisible()
  await press(page, 'OK')
  await expect(row(page, 'Linen Maxi Dress')).toBeHidden()
  await press(page, 'Back')
  await expect(page.getByText('Recent searches')).toBeVisible()
  await press(page, 'Back')

  for (const [place, total] of [
    ['KELPA Recommendation', 3],
    ['My saved', 4],
  ] as const) {
    await press(page, place)
    await page.getByRole('checkbox').first().click()
    await press(page, 'Add to post ｜ 1')
    await expect.poll(() => shopOf(world).onPosts).toBe(onPosts + total)
    await expect(page.getByRole('checkbox', { checked: true })).toBeHidden()
    await press(page, 'Back')
  }
  await press(page, 'Back')
  await expect(page.getByRole('dialog')).toBeHidden()

  await app.reload()
  await press(page, 'Edit Bio')
  await expect(page.getByRole('button', { name: /^Delete/ })).toBeHidden()
})

test('a link that leads away ends what was begun for a post', async ({ app, page, world }) => {
  const { alone } = shopOf(world)
  await app.signIn('ana@example.com')
  await addToEmptyPost(page)
  await press(page, 'Search')
  await app.openScreen('Home')
  await app.openScreen('BioSearchMySaved')
  await page.getByRole('checkbox').first().click()
  await press(page, 'Add Product ｜ 1')
  await expect.poll(() => shopOf(world).alone).toBe(alone + 1)

  await press(page, 'Back')
  await press(page, 'Edit Bio')
  await app.restingPage()
  await expect(page.getByRole('dialog')).toBeHidden()
})

/** Makes a link of a pair of shoes on the shop's own page. */
async function findByAddress(page: Page) {
  await press(page, 'Retailers')
  await press(page, /^Acme Shoes/)
  const shop = page.frameLocator('iframe')
  await page.getByRole('button', { name: 'Create link' }).click({ trial: true }) // the slide is over
  await shop.getByText('Air Runner 2').click()
  await expect(shop.getByText('Add to bag')).toBeVisible()
  await press(page, 'Create link')
}

test('a post gets a product by its address in a shop, with what is recommended beside it', async ({
  app,
  page,
  world,
}) => {
  const { onPosts } = shopOf(world)
  await app.signIn('ana@example.com')
  await addToEmptyPost(page)
  await findByAddress(page)
  await row(page, 'Air Runner 2').click()
  await row(page, 'Court Sneaker').click()
  await press(page, 'Add to post ｜ 2')
  await expect(page.getByText('Post published.')).toBeVisible()
  await press(page, 'OK')
  await expect(row(page, 'Air Runner 2')).toBeDisabled()
  await expect(row(page, 'Court Sneaker')).toBeHidden()
  expect(shopOf(world).onPosts).toBe(onPosts + 2)
  for (const name of ['Back', 'Close', 'Back', 'Back']) await press(page, name)
  await expect(page.getByRole('dialog')).toBeHidden()

  await app.reload()
  await press(page, 'Edit Bio')
  await page
    .getByRole('button', { name: /^Post / })
    .nth(3)
    .click()
  await expect(page.getByText('Product list｜2')).toBeVisible()
})

test('the shop gets a product that was recommended beside an address', async ({ app, page }) => {
  const added = page.getByRole('button', { name: 'Manage Satin Pump' })
  await app.signIn('ana@example.com')
  await press(page, 'Edit Bio')
  await press(page, 'Shop')
  await press(page, 'Add a listing')
  await findByAddress(page)
  await expect(row(page, 'Satin Pump')).toBeVisible()
  await app.openScreen('BioSearchMySaved') // takes the rows, so that the way back leads to the shop
  await expect(row(page, 'Trail Runner')).toBeVisible()
  await press(page, 'Back')
  await press(page, 'Create link')
  await row(page, 'Satin Pump').click()
  await press(page, 'Add Product ｜ 1')
  await expect(row(page, 'Satin Pump')).not.toBeChecked()
  for (const name of ['Back', 'Close', 'Back']) await press(page, name)
  await expect(added).toBeVisible()

  await app.reload()
  await press(page, 'Edit Bio')
  await expect(added).toBeVisible()
})

test('the shop takes 24 products at once, and shows them after a lost connection too', async ({
  app,
  page,
  context,
  world,
}) => {
  const { alone } = shopOf(world)
  await app.signIn('ana@example.com')
  await press(page, 'Edit Bio')
  await press(page, 'Shop')
  await press(page, 'Add a listing')
  await expect(page.getByText('KELPA Recommendation')).toBeHidden()
  await press(page, 'Search')

  await context.setOffline(true)
  await searchFor(page, '')
  await expect(page.getByRole('button', { name: 'Refresh' })).toBeVisible()
  await context.setOffline(false)
  await press(page, 'Refresh')
  const rows = page.getByRole('checkbox')
  await rows.first().click()
  await page.evaluate(() => {
    const { dispatch, getState } = window.kelpaTest.store
    const tick = (index: number) => dispatch({ type: 'Product/setProductItemChecked', payload: { index, value: true } })
    for (let index = 1; index < 15; index++) tick(index)
    if (getState().product.productListCheckedCount !== 15) throw new Error('The count differs from the ticks')
  })
  await rows.last().scrollIntoViewIfNeeded()
  await page.mouse.move(200, 400)
  await expect(async () => {
    await page.mouse.wheel(0, 2000)
    expect(await page.evaluate(() => window.kelpaTest.store.getState().product.productList.data?.length)).toBe(32)
  }).toPass()
  await page.evaluate(() => {
    const { dispatch } = window.kelpaTest.store
    for (let index = 15; index < 24; index++) {
      dispatch({ type: 'Product/setProductItemChecked', payload: { index, value: true } })
    }
  })
  await page.mouse.wheel(0, 9000) // only the rows near the window are drawn
  await expect(page.getByRole('checkbox', { disabled: true }).last()).toBeAttached()
  await app.checkScreen()
  await press(page, 'Add Product ｜ 24')
  await expect.poll(() => shopOf(world).alone).toBe(alone + 24)
  await expect(page.getByRole('checkbox', { disabled: true })).toBeHidden()

  await press(page, 'Back')
  await press(page, 'Back')
  const first = world.records.accounts['u-ana']?.feed[0]
  const title = first?.type === 'Product' ? first.data.sku.title : ''
  await expect(page.getByRole('button', { name: `Manage ${title}` }).first()).toBeVisible()
})

test('typing and sorting faster than the service answers ends with the last wish', async ({ app, page, world }) => {
  await app.signIn('ana@example.com')
  await app.openScreen('BioSearch')
  await world.fault({ path: SEARCH, delayMs: 1500 })
  await searchFor(page, 'dress')
  await searchFor(page, 'lip')
  await expect(row(page, 'Honey Lip Balm')).toBeVisible()

  for (const [order, delayMs] of [
    ['Price: high to low', 1000],
    ['Price: low to high', 1],
  ] as const) {
    await world.fault({ path: SEARCH, delayMs })
    await press(page, 'SORT BY')
    await page.getByText(order).click()
  }
  const prices = () =>
    page.evaluate(() => window.kelpaTest.store.getState().product.productList.data?.map(({ sku }) => sku.price.price))
  await page.waitForTimeout(1500)
  expect(await prices()).toHaveLength(8)
  const shown = (await prices()) ?? []
  expect(shown).toEqual([...shown].sort((one, other) => one - other))
})
