import type { Page } from '@playwright/test'
import { expect, test } from './journey'

const ANA = 'ana@example.com'
const shown = (page: Page) => page.getByAltText(/./).filter({ visible: true })
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const back = (page: Page) => page.getByRole('button', { name: 'Back' }).filter({ visible: true }).tap()

test("a banner opens its campaign: each tab's products are asked for once, and stay", async ({ app, page, world }) => {
  await app.signIn(ANA)
  await tab(page, 'Products').tap()
  await page.getByRole('button', { name: 'Sale', exact: true }).first().tap()
  await expect(tab(page, 'SHOES')).toHaveAttribute('aria-selected', 'true')
  await expect(shown(page).first()).toBeVisible()
  await app.checkScreen()

  for (const name of ['BAGS', 'GIFTS', 'SHOES', 'BAGS']) {
    await tab(page, name).tap()
    await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true')
  }
  expect(await world.requests('/kelpa/v1/activitys/act1/tabs/act1-bags/products')).toHaveLength(1)

  await page.getByText('Kindred').first().tap()
  await expect(page.getByRole('heading', { name: 'YOU MIGHT ALSO LIKE' })).toBeVisible()
  const save = page
    .getByRole('button', { name: /^(Save|Unsave) / })
    .filter({ visible: true })
    .first()
  const heart = (await save.getAttribute('aria-label')) ?? ''
  await save.tap()
  await back(page)
  const turned = heart.replace(/^\w+/, word => (word === 'Save' ? 'Unsave' : 'Save'))
  await expect(page.getByRole('button', { name: turned }).first()).toBeVisible()
})

test('a link opens a campaign from a cold start, for guests too, and leads on to the store', async ({
  app,
  page,
  world,
}) => {
  await world.fault({ path: '/auth/login', drop: true, times: 99 })
  await app.open() // as a visitor who can't become a guest
  await page.evaluate(() => window.kelpaTest.link('duvizizovov://ProductSecond/Shoe%20sale/act1'))
  await expect(page.getByRole('heading', { name: 'Shoe sale' })).toBeVisible()
  const refresh = page.getByRole('button', { name: 'Refresh' })
  await refresh.tap({ trial: true })
  await world.forgetFaults()
  await refresh.tap()
  await expect(shown(page).first()).toBeVisible()

  await page.evaluate(() => window.kelpaTest.link('duvizizovov://ProductSecond/Nothing%20left/act2'))
  await expect(page.getByText('NO', { exact: true })).toBeVisible()
  await back(page)
  await expect(tab(page, 'ALL')).toBeVisible()
})

test("a campaign's id stays one part of the address, and a failure can be mended", async ({ app, page, world }) => {
  await app.signIn(ANA)
  await world.fault({ path: '/kelpa/v1/activitys/act1/tabs', status: 404, times: 1 })
  await app.openScreen('ProductSecond', { activityId: 'act1' })
  await page.getByRole('button', { name: 'Refresh' }).tap()
  await expect(shown(page).first()).toBeVisible()

  await app.openScreen('ProductSecond', { activityId: '../../who?a=1' })
  await expect.poll(() => world.requests('/kelpa/v1/activitys/..%2F..%2Fwho%3Fa%3D1/tabs')).toHaveLength(1)
})

test('a campaign may be a web page', async ({ app, page }) => {
  await app.signIn(ANA)
  await tab(page, 'Products').tap()
  await page.getByRole('button', { name: 'Lips we love' }).tap()
  await expect(page.getByRole('heading', { name: 'Lips we love' })).toBeVisible()
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Lips' })).toBeVisible()
})
