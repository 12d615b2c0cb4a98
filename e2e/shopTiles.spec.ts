import type { Page } from '@playwright/test'
import { expect, test } from './journey'

const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', typeof name === 'string' ? { name, exact: true } : { name })
    .first()
    .click()

test('a creator sees to the posts of her shop', async ({ app, page, world }) => {
  const posts = () => world.records.accounts['u-ana']?.feed ?? []
  const pinned = () => posts().filter(({ isTop }) => isTop).length
  await app.signIn('ana@example.com')
  await press(page, 'Edit Bio')
  await app.checkScreen()

  await test.step('takes products off a post until visitors don’t see it any more', async () => {
    await press(page, /^Post Pinned .* clicks .* views 02 products$/)
    for (const left of [1, 0]) {
      await page.getByRole('button', { name: 'Remove' }).first().press('Enter')
      await press(page, 'Sure')
      await expect(page.getByText(`Product list｜${left}`)).toBeVisible()
    }
    await press(page, 'OK')
    await expect(page.getByText("DON'T FORGET TO ADD PRODUCTS!")).toBeVisible()
    await press(page, 'Add products')
    await expect(page.getByText('KELPA Recommendation')).toBeVisible()
    await app.checkScreen()
    await page.getByRole('button', { name: 'Back' }).last().click()
    await page.getByRole('button', { name: 'Back' }).last().click()
  })

  await test.step('pins three at most', async () => {
    const unpinned = /^Manage/
    for (let pins = pinned(); pins < 3; pins = pinned()) {
      await page.getByRole('button', { name: unpinned }).nth(3).click()
      await press(page, 'Pin to top')
      await expect.poll(pinned).toBe(pins + 1)
      await expect(page.getByText('Item pinned.')).toBeHidden()
    }
    await page.getByRole('button', { name: unpinned }).nth(3).click()
    await press(page, 'Pin to top')
    await expect(page.getByText('Maxinum 3 pinned items allowed')).toBeVisible()
    expect(pinned()).toBe(3)
  })

  await test.step('deletes one when she is sure', async () => {
    const before = posts().length
    await press(page, /^Delete/)
    await press(page, 'Nope')
    await press(page, /^Delete/)
    await press(page, 'Sure')
    await expect.poll(() => posts().length).toBe(before - 1)
  })
})

test('the preview is for looking, and the editor edits again after it, however it was left', async ({ app, page }) => {
  const editing = page.getByRole('button', { name: '+ Links' })
  await app.signIn('ana@example.com')
  await press(page, 'Edit Bio')
  for (const leave of [() => press(page, 'Close'), () => page.goBack()]) {
    await expect(editing).toBeVisible()
    await press(page, 'Preview')
    await expect(editing).toBeHidden()
    await expect(page.getByText('Unpublished').first()).toBeHidden()
    await app.checkScreen()
    await leave()
  }
  await expect(editing).toBeEnabled()

  await press(page, 'Preview')
  await expect(editing).toBeHidden()
  await page.evaluate(() => window.kelpaTest.link('https://app.test/open?source=email&routerName=BioPreview'))
  await app.allAnswered()
  await expect(editing).toBeHidden()
  await app.reload()
  await press(page, 'Edit Bio')
  await expect(editing).toBeEnabled()
})

test('a collection chosen far down the page stays in view while it loads, and shows its entries', async ({
  app,
  page,
  world,
}) => {
  const summer = page.getByRole('tab', { name: 'Summer' }).last()
  await app.signIn('ana@example.com')
  await press(page, 'Edit Bio')
  await app.restingPage()
  await page.mouse.move(200, 500)
  await page.mouse.wheel(0, 1500)
  await expect(page.getByText('My newsletter').last()).not.toBeInViewport()

  await world.fault({ path: '/kelpa/v2/feeds/collection', delayMs: 1000 })
  await summer.tap()
  await expect(page.getByRole('button', { name: /^Manage/ })).toHaveCount(0)
  await expect(page.getByRole('button', { name: /^Manage/ }).first()).toBeVisible()
  await expect(page.getByText('My newsletter').last()).not.toBeInViewport()
})
