import type { Page } from '@playwright/test'
import { expect, test } from './journey'
import { phoneWith } from './phone'

async function openGallery(page: Page) {
  await page.evaluate(() =>
    window.kelpaTest.push({ title: 'Gallery', body: 'Guidance', messageId: '1', routerName: 'HomeStack' }),
  )
  await page.getByRole('button', { name: 'One step' }).scrollIntoViewIfNeeded()
}

test('an old account sees a step pop-up once, on whichever phone', async ({ app, page, world, browser }) => {
  await app.signIn('old@example.com')
  await openGallery(page)
  await page.getByRole('button', { name: 'One step' }).tap()
  await app.checkScreen()

  await app.reload() // the last run's pop-up would hold back all others
  await openGallery(page)
  await page.getByRole('button', { name: 'One step' }).tap()
  await page.getByRole('button', { name: 'Got it' }).tap()
  await expect(page.getByText('Create your shop')).toBeHidden()

  const otherPage = await browser.newPage({ baseURL: page.url() })
  await phoneWith(otherPage, world).signIn('old@example.com')
  await openGallery(otherPage)
  const looksUp = otherPage.waitForResponse(/app_saveGuide_createShop$/)
  await otherPage.getByRole('button', { name: 'One step' }).click()
  await looksUp
  await expect(otherPage.getByText('Create your shop')).toBeHidden()
  await otherPage.close()
})

test('a pop-up that is looked up for too long leaves the next screen alone', async ({ app, page, world }) => {
  await app.signIn('old@example.com')
  await openGallery(page)
  await world.fault({ path: '/kelpa/v1/remotestorage/bio/app_saveGuide_createShop', delayMs: 1500 })
  const answer = page.waitForResponse(/app_saveGuide_createShop$/)
  await page.getByRole('button', { name: 'One step' }).tap()
  await app.openScreen('Earnings')
  await expect(page.getByRole('heading', { name: 'My Earnings' })).toBeVisible()
  await answer
  await page.getByRole('button', { name: 'Back' }).tap()
  await expect(page.getByText('Create your shop')).toBeVisible()
})

test('a new account sees a help bubble until its control was used once', async ({ app, page, world, browser }) => {
  const bubble = (on: Page) => on.getByText('Expose products directly to your audience.')
  await app.signIn('new@example.com')
  await openGallery(page)
  await expect(bubble(page)).toBeVisible()
  const saved = page.waitForResponse(
    answer => answer.request().method() === 'POST' && /remotestorage/.test(answer.url()),
  )
  await page.getByRole('button', { name: 'Understood' }).nth(1).tap()
  await expect(bubble(page)).toBeHidden()
  await saved

  const otherPage = await browser.newPage({ baseURL: page.url() })
  await phoneWith(otherPage, world).signIn('new@example.com')
  await openGallery(otherPage)
  await expect(bubble(otherPage)).toBeHidden()
  await otherPage.close()
})
