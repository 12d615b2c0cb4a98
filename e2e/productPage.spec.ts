import type { Page } from '@playwright/test'
import { tapTwice } from './finger'
import { expect, test } from './journey'

const ANA = 'ana@example.com'
const RECOMMEND = '/kelpa/v2/product-gateway/recommend'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true })
const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true }).filter({ visible: true })
const back = (page: Page) => button(page, 'Back').tap()

/** From its card on the store's home. */
async function openFromStore(page: Page, name: string) {
  await page.getByRole('tab', { name: 'Products' }).tap()
  await page.getByAltText(name, { exact: true }).first().tap()
  await expect(title(page, name)).toBeVisible()
}

async function signIn(page: Page) {
  await page.getByPlaceholder('Email').fill(ANA)
  await page.getByPlaceholder('Password').fill('abcd1234')
  await button(page, 'Sign in').tap()
}

test('a creator strolls through five recommendations and finds every page as she left it', async ({ app, page }) => {
  await app.signIn(ANA)
  await page.getByRole('tab', { name: 'Products' }).tap()
  const atFloorsEnd = page.getByAltText('Silk Slip Dress', { exact: true }).first()
  await atFloorsEnd.scrollIntoViewIfNeeded()
  const onFloor = await atFloorsEnd.boundingBox()
  await atFloorsEnd.tap()
  await expect(title(page, 'YOU MIGHT ALSO LIKE')).toBeVisible()
  await app.checkScreen()

  const picture = (name: string | RegExp) => page.getByAltText(name, { exact: true }).filter({ visible: true })
  const left: { name: string; top?: number }[] = []
  for (let step = 0; step < 5; step++) {
    await button(page, 'Back').tap({ trial: true }) // the slide is over
    // the page's own pictures come first
    const name =
      (await picture(/^[^,]+$/)
        .nth(step + 1)
        .getAttribute('alt')) ?? ''
    await picture(name).last().tap({ trial: true })
    left.push({ name, top: (await picture(name).last().boundingBox())?.y })
    await picture(name).last().tap()
    await expect(title(page, name)).toBeVisible()
    await expect(title(page, 'YOU MIGHT ALSO LIKE')).toBeVisible()
  }
  for (const { name, top } of left.reverse()) {
    await back(page)
    await expect.poll(async () => (await picture(name).last().boundingBox())?.y).toBe(top)
  }
  await back(page)
  await expect.poll(() => atFloorsEnd.boundingBox()).toEqual(onFloor)
})

test('a heart set on the page shows in the lists, a guest signs in for it', async ({ app, page, world }) => {
  await app.open()
  await openFromStore(page, 'Linen Maxi Dress')
  await button(page, 'Save Linen Maxi Dress').tap()
  await signIn(page)
  await expect(button(page, 'Unsave Linen Maxi Dress')).toBeVisible()

  await world.fault({ method: 'DELETE', path: '/kelpa/v2/product-gateway/favorites/*', status: 500, times: 1 })
  await button(page, 'Unsave Linen Maxi Dress').tap()
  await expect(button(page, 'Unsave Linen Maxi Dress')).toBeVisible()
  await back(page)
  await expect(button(page, 'Unsave Linen Maxi Dress')).toHaveCount(2)
})

test('what a guest gave up at the sign-in does not come with her next one', async ({ app, page, context }) => {
  await app.open()
  await openFromStore(page, 'Linen Maxi Dress')
  for (const name of ['BUY NOW At Everly Atelier', 'Save Linen Maxi Dress']) {
    await button(page, name).tap()
    await expect(page.getByPlaceholder('Email')).toBeVisible()
    await page.goBack()
    await expect(page.getByPlaceholder('Email')).toBeHidden()
  }
  await button(page, 'Share').tap()
  await signIn(page)
  await expect(button(page, 'Add to my Bio shop')).toBeVisible()
  await expect(button(page, 'Save Linen Maxi Dress')).toBeVisible()
  expect(context.pages()).toHaveLength(1)
})

test('without a network the product is there all the same, and what goes with it when asked again', async ({
  app,
  page,
  world,
}) => {
  await app.signIn(ANA)
  await page.getByRole('tab', { name: 'Products' }).tap()
  await expect(button(page, 'Save Linen Maxi Dress')).toHaveCount(2)
  await world.fault({ path: RECOMMEND, status: 500, times: 1 })
  await openFromStore(page, 'Linen Maxi Dress')
  await expect(page.getByText('$19.35').last()).toBeVisible()
  await button(page, 'Refresh').tap()
  await expect(title(page, 'YOU MIGHT ALSO LIKE')).toBeVisible()
})

test('a product is shared by link and by card, and goes into the shop', async ({ app, page, world, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await page.route('**/Sheet-*', route => route.abort()) // the connection is lost just before its code comes
  await app.signIn(ANA)
  await openFromStore(page, 'Linen Maxi Dress')
  await button(page, 'Share').tap()
  await expect(page.getByText('No Internet Connection')).toBeVisible()
  const code = page.waitForResponse('**/Sheet-*')
  await page.unroute('**/Sheet-*')
  await code
  await button(page, 'Share').tap()
  await button(page, 'Copy link').tap()
  const copied = page.getByText('Product link copied to clipboard')
  await expect(copied).toBeVisible()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/\/p\?originalUrl=https.*creatorId=u-ana$/)

  await button(page, 'Share').tap()
  await button(page, 'KELPA card').tap()
  await expect(page.getByRole('img', { name: 'Product card' })).toBeVisible()
  await button(page, 'Close').tap()

  await expect(copied).toBeHidden()
  const shop = () => world.records.accounts['u-ana']?.feed.length ?? 0
  const before = shop()
  await button(page, 'Add to my Bio shop').dblclick()
  await expect(page.getByText('Added to my Bio shop.')).toBeVisible()
  expect(shop()).toBe(before + 1)
})

test('"BUY NOW" opens the shop inside the app, where its page becomes a link', async ({ app, page, world }) => {
  await app.open()
  await app.openScreen('ProductSecond', { activityId: 'act1' })
  await page.getByText('Acme').first().tap()
  await expect(title(page, 'YOU MIGHT ALSO LIKE')).toBeVisible()
  await button(page, 'BUY NOW At Acme Shoes').tap()
  await signIn(page)
  await button(page, 'Close the shop').tap()
  await tapTwice(page, button(page, 'BUY NOW At Acme Shoes')) // a link of the shop's page comes up there
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Court Sneaker' })).toBeVisible()
  await button(page, 'Create link').tap()
  await button(page, 'Copy link').tap()
  await expect(page.getByText('Product link copied to clipboard.')).toBeVisible()
  await button(page, 'KELPA Link').tap()
  const [conversion] = await world.requests('/kelpa/v2/product-gateway/converts')
  expect(conversion?.body).toMatchObject({ isAsyncCrawl: true })

  const shop = page.frameLocator('iframe')
  await shop.getByRole('link', { name: 'Sale' }).tap()
  await expect(shop.getByRole('heading', { name: 'Sale' })).toBeVisible()
  await button(page, 'Close the shop').tap()
  await button(page, 'BUY NOW At Acme Shoes').tap()
  await expect(shop.getByRole('heading', { name: 'Sale' })).toBeHidden()
})
