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

/** How many products stand on posts, and how many by themselves. */
function shopOf({ records }: World) {
  const feed = records.accounts['u-ana']?.feed ?? []
  const onPosts = feed.reduce((sum, { type, data }) => sum + (type === 'Post' ? data.products.length : 0), 0)
  return { onPosts, alone: feed.filter(({ type }) => type === 'Product').length }
}

test('a post gets its products by keyword, by recommendation and from the saved ones', async ({ app, page, world }) => {
  const { onPosts } = shopOf(world)
  await app.signIn('ana@example.com')
  await press(page, 'Edit Bio')
  const empty = page.getByRole('button', { name: /^Delete/ }).first()
  await empty.locator('..').getByRole('button', { name: 'Add products' }).click()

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
  await expect(page.getByText('Product list｜4')).toBeVisible()

  await app.reload()
  await press(page, 'Edit Bio')
  await expect(page.getByRole('button', { name: /^Delete/ })).toBeHidden()
})
