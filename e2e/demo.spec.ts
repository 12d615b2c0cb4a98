import { expect, test } from './journey'

const FEED = '/_/kelpa/v2/feeds'

test('the samples in the gallery answer', async ({ app, page }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).tap()
  await app.open()
  await app.openScreen('HomeStack')

  await press('show modal')
  await expect(page.getByText('modal body')).toBeVisible()
  await expect(async () => {
    await page.touchscreen.tap(20, 20) // one right after the opening belongs to that
    await expect(page.getByText('modal body')).toBeHidden({ timeout: 1000 })
  }).toPass()

  await press('Colour mode: Hex')
  await page.getByLabel('Search a mode').fill('r')
  await press('RGB')
  await expect(page.getByText('rgb(255,255,255)')).toBeVisible()

  await press(/^darkTheme/)
  await expect(page.getByRole('button', { name: 'lightTheme #354052' })).toBeVisible()
})

test('the waterfall goes on at its end, and keeps what it has when nothing more comes', async ({
  app,
  page,
  world,
}) => {
  const pages = async () => (await world.requests(FEED)).map(({ query }) => (query as { cursor: string }).cursor)
  const list = page.getByText('Demo2Screen')
  await app.open()
  await app.openScreen('demo2')
  await expect.poll(pages).toEqual([''])
  await app.restingPage()
  await list.tap({ trial: true }) // it has slid in

  await world.fault({ path: FEED, drop: true })
  const toEnd = async () => {
    await page.mouse.move(200, 500)
    await page.mouse.wheel(0, 10_000)
  }
  await toEnd()
  await expect.poll(pages).toEqual(['', '15'])
  await page.mouse.wheel(0, -300)
  await page.waitForTimeout(200)
  await toEnd()
  await expect.poll(async () => (await pages()).slice(0, 3)).toEqual(['', '15', '15'])
  await expect(list).toBeVisible()
})

test('the crop frame shows what it has cut', async ({ app, page }) => {
  await app.open()
  await app.openScreen('WebViewScreen')
  const cut = page.getByRole('img', { name: 'The part in the frame' })
  await expect(async () => {
    await page.getByRole('button', { name: 'aaa' }).tap()
    await expect(cut).toBeVisible({ timeout: 1000 })
  }).toPass()
})
