import type { Page } from '@playwright/test'
import { touch } from './finger'
import { expect, test } from './journey'

test.beforeEach(async ({ app }) => {
  await app.open()
  await app.openScreen('HomeStack')
})

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

test('a sheet keeps what was typed, and shows its bubbles over its edge', async ({ app, page }) => {
  const sheet = page.getByRole('dialog', { name: 'Pieces' })
  const bubble = sheet.getByText("Tap any retailers you're interested in")
  await button(page, 'Pieces').tap()
  await expect(bubble).toBeInViewport({ ratio: 1 })
  await app.checkScreen()
  await button(page, 'Retailers').tap()
  await expect(bubble).toBeHidden()

  await page.getByRole('textbox', { name: 'Note' }).fill('Ask for the new price')
  await page.keyboard.press('Escape')
  await expect(sheet).toBeHidden()
  await button(page, 'Pieces').tap()
  await expect(sheet).toBeFocused()
  await expect(page.getByRole('textbox', { name: 'Note' })).toHaveValue('Ask for the new price')
})

test('a field that takes the focus does so at every opening', async ({ page }) => {
  const field = page.getByRole('textbox', { name: 'NAME', exact: true })
  for (let opening = 1; opening <= 2; opening++) {
    await button(page, 'In a sheet').tap()
    await expect(field).toBeFocused()
    await page.keyboard.press('Escape')
    await expect(field).toBeHidden()
  }
})

test('a piece with a drag of its own keeps the finger, the rest moves the sheet', async ({ page }) => {
  await button(page, 'Pieces').tap()
  await page.waitForTimeout(500)
  const topOf = async (name: 'Pieces' | 'Knob') =>
    (await page.getByRole(name === 'Knob' ? 'img' : 'dialog', { name }).boundingBox())?.y ?? 0
  const [sheet, knob] = [await topOf('Pieces'), await topOf('Knob')]

  const finger = await touch(page, { x: 30, y: knob + 10 })
  await finger.moveTo({ x: 30, y: knob + 50 })
  expect(await topOf('Knob')).toBeGreaterThan(knob + 20)
  expect(await topOf('Pieces')).toBe(sheet)
  await finger.lift()

  const other = await touch(page, { x: 350, y: knob + 10 })
  await other.moveTo({ x: 350, y: knob + 50 })
  expect(await topOf('Pieces')).toBeGreaterThan(sheet + 20)
  await other.lift()
})

test('the second tap of a double tap does nothing to the sheet that the first one opened', async ({ page }) => {
  await button(page, 'Pieces').tap({ trial: true }) // the screen still slides in
  const { x, y } = (await button(page, 'Pieces').boundingBox()) ?? { x: 0, y: 0 }
  for (const pause of [100, 1000]) {
    await page.touchscreen.tap(x + 5, y + 5)
    await page.waitForTimeout(pause)
  }
  await expect(page.getByRole('dialog', { name: 'Pieces' })).toBeVisible()
})

test("the browser's back button closes layer by layer, then leaves the screen", async ({ page }) => {
  const sheet = page.getByRole('dialog', { name: 'Everything over a sheet' })
  const list = page.getByRole('dialog', { name: 'A long list' })
  await button(page, 'Sheet').tap()
  await expect(sheet).toBeVisible() // the page below has the same buttons
  await button(page, 'List sheet').tap()
  await expect(list).toBeVisible()
  await page.waitForTimeout(400)

  await page.goBack()
  await expect(list).toBeHidden()
  await expect(sheet).toBeVisible()
  await page.goForward() // nothing comes back
  await page.waitForTimeout(1000)
  await expect(sheet).toBeVisible()

  await button(page, 'Next page').tap()
  await expect(sheet).toBeHidden()
  await page.goBack()
  await expect(sheet).toBeVisible()
  await page.waitForTimeout(1000)
  await page.goBack()
  await expect(sheet).toBeHidden()
  await expect(button(page, 'Sheet')).toBeVisible()
  await page.waitForTimeout(1000)
  await page.goBack()
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
})

test('a long question scrolls while its buttons stay, on a small phone and over the keyboard', async ({
  app,
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 640 })
  await app.reload()
  await app.openScreen('HomeStack')
  await button(page, 'Pieces').tap()
  await button(page, 'Ask').tap()
  await expect(button(page, 'Close both')).toBeInViewport({ ratio: 1 })
  await app.checkScreen()
  await page.setViewportSize({ width: 360, height: 340 })
  await expect(button(page, 'Close both')).toBeInViewport({ ratio: 1 })
  await button(page, 'Close both').tap()
  await expect(page.getByRole('dialog')).toHaveCount(0)
})
