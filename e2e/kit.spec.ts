import type { Locator, Page } from '@playwright/test'
import { countDrawings } from './drawings'
import { touch } from './finger'
import { expect, test } from './journey'

let drawings: () => Promise<number>

test.beforeEach(async ({ app, page }) => {
  drawings = await countDrawings(page)
  await app.open()
  await app.openScreen('HomeStack')
  await expect(page.getByRole('button', { name: 'Sheet', exact: true })).toBeVisible()
})

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

async function middleOf(part: Locator) {
  const { x, y, width, height } = (await part.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 }
  return { x: x + width / 2, y: y + height / 2 }
}

test('what opens last lies on top, and everything closes again', async ({ app, page }) => {
  const sheet = page.getByRole('dialog', { name: 'Everything over a sheet' })
  const list = page.getByRole('dialog', { name: 'A long list' })
  const dialog = page.getByRole('dialog', { name: 'Delete this link?' })
  const alert = page.getByRole('alertdialog', { name: 'Leaving?' })
  const opener = button(page, 'Sheet')

  await opener.tap()
  await app.checkScreen()

  await button(page, 'List sheet').tap()
  await expect(list).toBeVisible()
  await expect(sheet).toBeHidden() // it cannot be reached below another one
  await page.keyboard.press('Escape')
  await expect(list).toBeHidden()

  await button(page, 'Toast').tap()
  await button(page, 'Dialog').tap()
  await expect(page.getByText('Link copied to clipboard.')).toBeVisible()
  await app.checkScreen()
  await page.keyboard.press('Escape')
  await expect(dialog).toBeHidden()

  await button(page, 'Close, ask').tap()
  await expect(sheet).toBeHidden()
  await app.checkScreen()
  await button(page, 'Nope').tap()
  await expect(alert).toBeHidden()
  await expect(opener).toBeFocused()
})

test('a sheet follows the finger without drawing anything anew', async ({ app, page }) => {
  const sheet = page.getByRole('dialog')
  const top = async () => (await sheet.boundingBox())?.y ?? 0
  await button(page, 'Sheet').tap()
  await app.restingPage()
  await sheet.hover({ trial: true }) // once it has slid in
  await page.waitForTimeout(400) // what keeps a second tap away goes
  const open = await top()

  const finger = await touch(page, { x: 195, y: open + 10 })
  await finger.moveTo({ x: 195, y: open + 30 })
  const before = await drawings()
  await finger.moveTo({ x: 195, y: open + 90 })
  expect(await top()).toBeGreaterThan(open + 60)
  // Each of the finger's twelve steps would draw it anew; the banners behind it go round by themselves.
  expect(await drawings()).toBeLessThan(before + 6)

  await finger.moveTo({ x: 195, y: open + 40 })
  await finger.lift()
  await expect.poll(top).toBe(open)

  const throwing = await touch(page, { x: 195, y: open + 10 })
  await throwing.moveTo({ x: 195, y: open + 200 })
  await throwing.lift()
  await expect(sheet).toBeHidden()
})

test('a dialog is swiped away, and comes back in its place', async ({ page }) => {
  const dialog = page.getByRole('dialog')
  const open = async () => {
    await button(page, 'Dialog').tap()
    await dialog.hover({ trial: true }) // once it has come to rest
    return middleOf(dialog)
  }
  const place = await open()
  const finger = await touch(page, place)
  await finger.moveTo({ x: place.x, y: place.y + 150 })
  await finger.lift()
  await expect(page.getByText('It will disappear from your page.')).toBeHidden()
  const again = await open()
  expect(again.x).toBe(place.x)
  expect(again.y).toBeCloseTo(place.y, 0) // its spring may still have a hundredth of a point to go
})

test('a press opens a row, a press on its button does only what the button says', async ({ page }) => {
  const pressed = (name: string) => page.getByRole('heading', { name: `pressed ${name}` })
  await page.getByText('Contact', { exact: true }).tap()
  await expect(pressed('Contact')).toBeVisible()
  await button(page, 'Delete Newsletter').tap()
  await expect(page.getByText('Newsletter', { exact: true })).toBeHidden()
  await expect(pressed('Contact')).toBeVisible()
})

test('the item dropped on the delete zone is the one that goes', async ({ page }) => {
  const rows = page.getByText(/^(My shop|New arrivals|Newsletter|Contact)$/)
  const drag = async (name: string, down: number) => {
    const row = page.getByText(name, { exact: true })
    await row.scrollIntoViewIfNeeded()
    const { x, y } = await middleOf(row)
    const finger = await touch(page, { x, y })
    await page.waitForTimeout(400) // held, the row comes off
    await finger.moveTo({ x, y: y + down })
    await finger.lift()
  }

  const height = (await middleOf(rows.nth(1))).y - (await middleOf(rows.nth(0))).y
  await drag('My shop', height)
  await expect(rows).toHaveText(['New arrivals', 'My shop', 'Newsletter', 'Contact'])

  await drag('My shop', 3 * height) // past the others
  await expect(rows).toHaveText(['New arrivals', 'Newsletter', 'Contact'])
  await drag('Contact', height) // from its own place
  await expect(rows).toHaveText(['New arrivals', 'Newsletter'])
})
