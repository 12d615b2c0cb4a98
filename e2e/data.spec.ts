import { expect, test } from './journey'
import type { World } from './services'

const CORE = '/kelpa/v3/metrics/user/core'

test('a creator compares her platforms, and sees what each post brought', async ({ app, page, world }) => {
  await app.signIn('ana@example.com')
  await app.openScreen('Data')
  await expect(page.getByRole('img', { name: 'The clicks of each day' })).toBeVisible()
  // $8 of them are from five hours ago: they count once the statistics' day is over
  const earned = page.getByRole('radio', { name: /^Commissions \$(325|317)$/ })
  await expect(earned).toBeVisible()
  await app.checkScreen()
  await page.getByRole('radio', { name: /^Commissions/ }).tap()
  await expect(page.getByRole('img', { name: 'The commissions of each day' })).toBeVisible()

  await page.getByRole('checkbox', { name: 'TikTok' }).tap()
  await expect(earned).toBeHidden()
  const platforms = async () => (await world.requests(CORE)).at(-1)?.query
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

const DAY = 24 * 60 * 60

/** The days that were asked for last. */
async function askedDays(world: World) {
  const asked = new Map(Object.entries((await world.requests(CORE)).at(-1)?.query ?? {}))
  const [begin, end] = [Number(asked.get('beginDate')), Number(asked.get('endDate'))]
  const nameOf = (day: number) =>
    new Date(day * 1000).toLocaleDateString('en-US', { dateStyle: 'medium', timeZone: 'UTC' })
  return { count: (end - begin) / DAY, first: nameOf(begin), last: nameOf(end - DAY) }
}

test('days of her own choice are those that the figures cover, and none lies ahead', async ({ app, page, world }) => {
  await app.signIn('ana@example.com')
  await app.openScreen('Data')
  await page.getByRole('button', { name: 'Recent 30 days' }).tap()
  await page.getByRole('radio', { name: 'Custom' }).tap()

  for (const [day, count] of [
    [new Date(Date.now() - 9 * DAY * 1000).toISOString().slice(0, 10), undefined],
    ['2999-01-01', 1],
  ] as const) {
    await page.getByRole('button', { name: /^Start date/ }).tap()
    await page.getByLabel('Date', { exact: true }).last().fill(day)
    await page.getByText('OK', { exact: true }).tap()
    await app.restingPage()
    const asked = await askedDays(world)
    await expect(page.getByRole('button', { name: `Start date: ${asked.first}` })).toBeVisible()
    await expect(page.getByRole('button', { name: `End date: ${asked.last}` })).toBeVisible()
    if (count) expect(asked.count).toBe(count)
    else expect(Date.parse(`${asked.first} UTC`)).toBe(Date.parse(day))
  }
})

test('thirty days are as many when the clocks have changed, and move on with them', async ({ app, page, world }) => {
  await page.clock.setSystemTime(new Date('2026-03-10T15:30:00Z')) // in New York since two days
  await app.signIn('ana@example.com')
  await app.restingPage()
  expect((await askedDays(world)).count).toBe(30) // for Home
  await app.openScreen('Data')
  await app.restingPage()
  expect(await askedDays(world)).toMatchObject({ count: 30, last: 'Mar 9, 2026' })

  await app.openScreen('Home')
  await app.restingPage()
  await page.clock.setSystemTime(new Date('2026-03-12T15:30:00Z'))
  await app.openScreen('Data')
  await expect.poll(() => askedDays(world)).toMatchObject({ count: 30, last: 'Mar 11, 2026' })
})

test('figures stand only under the days and platforms that they are of', async ({ app, page, world }) => {
  await app.signIn('ana@example.com')
  await app.openScreen('Data')
  const earned = page.getByRole('radio', { name: /^Commissions/ })
  const days = async (name: string) => {
    await page.getByRole('button', { name: /^Recent/ }).tap()
    await page.getByRole('radio', { name }).tap()
  }
  await expect(earned).toContainText('$3')

  // The line is lost: first for the platforms and the figures, then for the figures alone.
  await world.fault({ path: CORE, drop: true, times: 2 })
  await days('Recent 7 days')
  await expect(page.getByText('No Internet Connection')).toBeVisible()
  await expect(earned).toBeHidden()
  await page.getByRole('button', { name: 'Refresh' }).tap()
  await expect(earned).toContainText(/\$(9|10)/) // orders get older by the hour

  await world.fault({ path: CORE, drop: true, times: 1 })
  await page.getByRole('checkbox', { name: 'TikTok' }).tap()
  await expect(page.getByText('No Internet Connection')).toBeVisible()
  await page.getByRole('button', { name: 'Refresh' }).tap()
  await expect(earned).toBeVisible()

  await world.fault({ path: '/kelpa/v3/metrics/user/post', drop: true })
  await page.getByRole('tab', { name: 'DETAILS' }).tap()
  await page.getByRole('button', { name: 'Refresh' }).tap()
  await expect(page.getByText('Commission:').first()).toBeVisible()
})
