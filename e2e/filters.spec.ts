import type { Page } from '@playwright/test'
import { touch } from './finger'
import { expect, test } from './journey'

const ANA = 'ana@example.com'
const SEARCH = '/kelpa/v2/product-gateway/search'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const option = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true })
const row = (page: Page, name: string) => page.getByRole('checkbox', { name })

test('all filters narrow a list together, stay as they were left, and are cleared at once', async ({
  app,
  page,
  world,
}) => {
  await app.signIn(ANA)
  await app.openScreen('BioSearch', { from: 'product' })
  await page.getByText('dress', { exact: true }).tap()
  await expect(row(page, 'Sunday Maxi Dress')).toBeVisible()

  await button(page, 'FILTER').tap()
  for (const category of ['Women', 'Clothing', 'Dresses', 'Maxi', 'Midi']) await option(page, category).tap()
  await expect(option(page, 'Maxi')).toBeChecked()
  await expect(option(page, 'Shoes')).toBeHidden()
  await app.checkScreen()
  await tab(page, 'Color').tap()
  for (const colour of ['Sage', 'Green']) await option(page, colour).tap()
  await tab(page, 'Discount').tap()
  await option(page, '20% - 30%').tap()
  await tab(page, 'Price').tap()
  await page.getByLabel('Lowest price').fill('130')
  await page.getByLabel('Highest price').fill('100')
  await button(page, 'Apply').tap()
  await expect(row(page, 'Sunday Maxi Dress')).toBeHidden()
  await expect(row(page, 'Linen Maxi Dress')).toBeVisible()
  await expect(row(page, 'Dress')).toHaveCount(1)

  await button(page, 'FILTER').tap()
  await option(page, 'Clothing').tap()
  await button(page, 'Close').tap()
  await expect(row(page, 'Linen Maxi Dress')).toBeVisible()
  await button(page, 'FILTER').tap()
  await expect(option(page, 'Women')).toBeChecked()
  await expect(option(page, 'Clothing')).not.toBeChecked()
  await tab(page, 'Price').tap()
  await expect(page.getByLabel('Lowest price')).toHaveValue('100')

  await world.fault({ path: SEARCH, status: 200, body: { allAddedToPost: true }, times: 1 })
  await button(page, 'Apply').tap()
  await expect(page.getByText('ADDED', { exact: true })).toBeVisible()
  await button(page, 'FILTER').tap()
  await button(page, 'Clear All').tap()
  await expect(tab(page, 'Category')).toHaveAttribute('aria-selected', 'true')
  await expect(option(page, 'Shoes')).toBeVisible()
  await tab(page, 'Price').tap()
  await expect(page.getByLabel('Lowest price')).toHaveValue('')
})

test('of thousands of brands a letter, a finger along all letters or a few letters typed find one', async ({
  app,
  page,
  world,
}) => {
  await world.reset('full')
  await app.signIn(ANA)
  await app.openScreen('BioFilter', { sourcePath: 'Product' })
  await tab(page, 'Brand').tap()
  await expect(option(page, 'Abel')).toBeVisible()
  await app.checkScreen()

  const letter = async (name: string) => {
    const { x, y, width, height } = (await page.getByText(name, { exact: true }).last().boundingBox()) ?? never()
    return { x: x + width / 2, y: y + height / 2 }
  }
  const finger = await touch(page, await letter('M'))
  await expect(option(page, 'Mabel')).toBeInViewport()
  await finger.moveTo(await letter('V'))
  await finger.lift()
  await expect(option(page, 'Valentin')).toBeInViewport()
  await option(page, 'Valentin').tap()
  await expect(option(page, 'Valentin')).toBeChecked()

  const search = page.getByLabel('Search 3000 brands')
  await search.fill('nowhere to be found')
  await expect(page.getByText('“nowhere to be found“')).toBeVisible()
  await search.fill('ELARA H')
  await option(page, 'Elara House').tap()
  await button(page, 'Apply').tap()
  await expect
    .poll(async () => (await world.requests(SEARCH)).at(-1)?.body)
    .toMatchObject({ brands: ['Valentin', 'Elara House'], sort: 'SortTypeDefault' })
})

test('what the store is filtered by can be changed also when no category is chosen', async ({ app, page }) => {
  await app.signIn(ANA)
  await tab(page, 'Products').tap()
  await tab(page, 'WOMEN').tap()
  await button(page, 'FILTER').tap()
  await button(page, 'Clear All').tap()
  await tab(page, 'Brand').tap()
  await option(page, 'Acme').tap()
  await button(page, 'Apply').tap()
  await expect(page.getByText('New this week')).toBeHidden()
  await button(page, 'FILTER').tap()
  await button(page, 'Clear All').tap()
  await button(page, 'Close').tap()
  await expect(page.getByText('New this week')).toBeVisible()
})

test('saved products are filtered by what they have, and the store stays as it was', async ({ app, page }) => {
  const shown = page.getByAltText(/./).filter({ visible: true })
  await app.signIn(ANA)
  await tab(page, 'Products').tap()
  await button(page, 'My saved').tap()
  await expect(shown).toHaveCount(7)

  await button(page, 'FILTER').tap()
  await tab(page, 'Brand').tap()
  await expect(option(page, 'Fable')).toBeHidden()
  await option(page, 'Juno').tap()
  await tab(page, 'Price').tap()
  const lowest = page.getByLabel('Lowest price')
  await expect(lowest).toHaveValue('21')
  await lowest.fill('5')
  await lowest.press('Tab')
  await expect(lowest).toHaveValue('21')
  await expect(page.getByLabel('Highest price')).toHaveValue('230')
  await button(page, 'Apply').tap()
  await expect(shown).toHaveCount(1)

  await app.openScreen('BioSearchMySaved') // has filters of its own
  await expect(row(page, 'Trail Runner')).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).tap()
  await button(page, 'FILTER').filter({ visible: true }).tap()
  await tab(page, 'Brand').tap()
  await expect(option(page, 'Juno')).toBeChecked()
  await expect(option(page, 'Acme')).toBeVisible()
  await button(page, 'Close').tap()
  await button(page, 'Unsave Glass Shine Gloss').tap()
  await expect(page.getByText('NO PRODUCTS')).toBeVisible()

  await button(page, 'FILTER').tap()
  await tab(page, 'Brand').tap()
  await expect(option(page, 'Acme')).toBeVisible()
  await tab(page, 'Price').tap()
  await expect(page.getByPlaceholder('230')).toBeVisible()
  await button(page, 'Clear All').tap()
  await button(page, 'Close').tap()
  await expect(shown).toHaveCount(6)
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).tap()
  await expect(button(page, 'Save Linen Maxi Dress')).toHaveCount(2)
})

test('a search from Home starts without the filters of other lists, and of the last run', async ({
  app,
  page,
  world,
}) => {
  const filterByPrice = async () => {
    await button(page, 'FILTER').tap()
    await tab(page, 'Price').tap()
    await page.getByLabel('Highest price').fill('15')
    await button(page, 'Apply').tap()
  }
  const search = async () => {
    await button(page, 'Search products in KELPA store').tap()
    const field = page.getByPlaceholder('Search').filter({ visible: true })
    await field.fill('dress')
    await field.press('Enter')
    await expect(page.getByAltText('Linen Maxi Dress').filter({ visible: true })).toBeVisible()
  }
  const back = () => page.getByRole('button', { name: 'Back' }).filter({ visible: true }).tap()

  await app.signIn(ANA)
  await app.openScreen('BioSearch', { from: 'product' })
  await page.getByText('dress', { exact: true }).tap()
  await filterByPrice()
  await expect(row(page, 'Dress')).toHaveCount(0)
  await back()
  await back()
  await search()

  await filterByPrice()
  await expect(page.getByText('NOTHING')).toBeVisible()
  await app.reload()
  await search()
  expect((await world.requests(SEARCH)).at(-1)?.body).toMatchObject({ price: { min: 0, max: 0 } })
})

test('"My saved" and the store\'s search begin without the filters of other lists, and leave them alone', async ({
  app,
  page,
}) => {
  const priceFilter = async () => {
    await button(page, 'FILTER').filter({ visible: true }).tap()
    await tab(page, 'Price').tap()
    return page.getByLabel('Highest price')
  }
  await app.signIn(ANA)
  await app.openScreen('BioSearch', { from: 'product' })
  await page.getByText('dress', { exact: true }).tap()
  await (await priceFilter()).fill('150')
  await button(page, 'Apply').tap()
  await row(page, 'Linen Maxi Dress').tap()

  await app.openScreen('MySaved')
  await expect(page.getByText('SAVED | 7')).toBeVisible()
  await expect(await priceFilter()).toHaveValue('230')
  await button(page, 'Close').tap()
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).tap()
  await expect(row(page, 'Linen Maxi Dress')).toBeChecked()
  await expect(await priceFilter()).toHaveValue('150')

  await button(page, 'Close').tap()
  await app.openScreen('KelpaStoreSearchHistory')
  await button(page, 'All').tap()
  await page.getByRole('radio', { name: 'Shoes' }).tap()
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).tap()
  await expect(row(page, 'Linen Maxi Dress')).toBeChecked()
  await expect(await priceFilter()).toHaveValue('150')
  await button(page, 'Apply').tap()
  await expect(row(page, 'Linen Maxi Dress')).not.toBeChecked() // found anew

  await app.openScreen('BioSearchMySaved') // fills the very rows of the list below
  await expect(row(page, 'Trail Runner')).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).tap()
  await expect(row(page, 'Linen Maxi Dress')).toBeVisible()
})

function never(): never {
  throw new Error('The letter is not there.')
}
