import { expect, test } from './journey'

test('a creator compares her platforms, and sees what each post brought', async ({ app, page, world }) => {
  await app.signIn('ana@example.com')
  await app.openScreen('Data')
  await expect(page.getByRole('img', { name: 'The clicks of each day' })).toBeVisible()
  await expect(page.getByRole('radio', { name: 'Commissions $325' })).toBeVisible()
  await app.checkScreen()
  await page.getByRole('radio', { name: /^Commissions/ }).tap()
  await expect(page.getByRole('img', { name: 'The commissions of each day' })).toBeVisible()

  await page.getByRole('checkbox', { name: 'TikTok' }).tap()
  await expect(page.getByRole('radio', { name: 'Commissions $325' })).toBeHidden()
  const platforms = async () => (await world.requests('/kelpa/v3/metrics/user/core')).at(-1)?.query
  await expect.poll(platforms).toMatchObject({ socialType: 'SocialTikTok' })

  await page.getByRole('tab', { name: 'DETAILS' }).tap()
  await page.getByText('SORT BY').tap()
  await page.getByRole('radio', { name: 'Commission: high to low' }).tap()
  await page.getByRole('button', { name: 'More' }).first().tap()
  await expect(page.getByText('Retailers:').first()).toBeVisible()
  await app.checkScreen()
  await page.getByRole('link').first().tap()
  await expect(page.locator('iframe')).toBeVisible()
})

test('days of her own choice are asked for as whole days, and none lies ahead', async ({ app, page, world }) => {
  await app.signIn('ana@example.com')
  await app.openScreen('Data')
  await page.getByRole('button', { name: 'Recent 30 days' }).tap()
  await page.getByRole('radio', { name: 'Custom' }).tap()
  await page.getByRole('button', { name: /^Start date/ }).tap()
  await page.getByLabel('Date', { exact: true }).last().fill('2999-01-01')
  await page.getByText('OK', { exact: true }).tap()
  await app.restingPage()
  const asked = await world.requests('/kelpa/v3/metrics/user/core')
  const range = new Map(Object.entries(asked.at(-1)?.query ?? {}))
  expect(Number(range.get('endDate')) - Number(range.get('beginDate'))).toBe(24 * 60 * 60)
})
