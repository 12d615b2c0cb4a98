import type { Locator, Page } from '@playwright/test'
import { countDrawings } from './drawings'
import { touch } from './finger'
import { expect, test } from './journey'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

async function swipe(page: Page, part: Locator, by: number) {
  await part.scrollIntoViewIfNeeded()
  const { x, y, width, height } = (await part.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 }
  const start = { x: x + width / 2, y: y + height / 2 }
  const finger = await touch(page, start)
  await finger.moveTo({ x: start.x + by, y: start.y + 2 })
  return finger
}

test.describe('in the gallery', () => {
  let drawings: () => Promise<number>

  test.beforeEach(async ({ app, page }) => {
    drawings = await countDrawings(page)
    await app.open()
    await app.restingPage()
    await app.openScreen('HomeStack')
    await button(page, 'Summer').tap({ trial: true }) // once the screen has slid in
  })

  test('one row stands open at a time, and its buttons act for it', async ({ page }) => {
    const swipeAside = async (name: string) => (await swipe(page, button(page, name), -60)).lift()
    const left = async (name: string) => Math.round((await button(page, name).boundingBox())?.x ?? 0)
    const closed = await left('Summer')

    await swipeAside('Summer')
    await expect.poll(() => left('Summer')).toBeLessThan(closed - 100)
    await swipeAside('Winter')
    await expect.poll(() => left('Winter')).toBeLessThan(closed - 100)
    await expect.poll(() => left('Summer')).toBe(closed)

    await page.getByText('Swipe to the left').tap()
    await expect.poll(() => left('Winter')).toBe(closed)

    await button(page, 'Summer').focus()
    await page.keyboard.press('Tab') // to the buttons of the next row
    await expect.poll(() => left('Autumn')).toBeLessThan(closed - 100)
    await page.keyboard.press('Tab')
    await page.keyboard.press('Enter')
    await expect(button(page, 'Autumn')).toBeHidden()
    await expect(page.getByText('Swipe to the left', { exact: true })).toBeVisible() // no row was pressed
  })

  test('a choice is made by touch, and by the space bar', async ({ page }) => {
    const agree = page.getByRole('checkbox', { name: 'Agree' })
    await agree.tap()
    await expect(agree).toBeChecked()
    await agree.press('Space')
    await expect(agree).not.toBeChecked()

    await page.getByRole('radio', { name: 'Price: low to high' }).tap()
    await expect(page.getByRole('radio', { checked: true })).toHaveAccessibleName('Price: low to high')
  })

  test('banners go round by themselves, unless a finger or another screen is on them', async ({ app, page }) => {
    const title = page.getByRole('heading', { name: /^Banner/ })
    const gifts = button(page, 'Gifts')

    const finger = await swipe(page, button(page, 'Sale'), 150) // back from the first to the last
    await expect(gifts).toBeInViewport({ ratio: 0.3 })
    await app.restingPage()
    const before = await drawings()
    await page.waitForTimeout(3500)
    await finger.moveTo({ x: 360, y: 400 })
    expect(await drawings()).toBe(before)
    await finger.lift()
    await expect(title).toHaveText('Banner 3')
    await expect(title).toHaveText('Banner 1')

    await app.openScreen('OtherStack')
    await page.waitForTimeout(4500)
    await page.goBack()
    await expect(title).toHaveText('Banner 1')
    await expect(title).toHaveText('Banner 2')
  })

  test('a keyboard goes through the rows in their order, also where they are drawn anew', async ({ page }) => {
    const focused = () => page.evaluate(() => document.activeElement?.textContent)
    await button(page, 'List of rows').tap()
    await button(page, 'Row 1').focus()
    for (let row = 2; row <= 45; row++) {
      await page.keyboard.press('Tab')
      expect(await focused()).toBe(`Row ${row}`)
    }
    await expect(button(page, 'Row 1')).toBeHidden() // the list has scrolled along

    await page.keyboard.press('Home')
    await expect(button(page, 'Row 1')).toBeInViewport()
    await page.waitForTimeout(100) // a browser drops a key that comes just as its scrolling ends
    await page.keyboard.press('PageDown')
    await expect(button(page, 'Row 1')).not.toBeInViewport()
  })

  test('a long grid keeps its place and the focus while cards change, go and come', async ({ page }) => {
    const top = async (name: string) => (await button(page, name).boundingBox())?.y
    await button(page, 'Masonry list').tap()
    await button(page, 'Save card 3').press('Enter')
    await expect(button(page, 'Forget card 3')).toBeFocused()
    await button(page, 'Remove card 2').tap()
    await expect(button(page, 'Remove card 2')).toBeHidden()

    await button(page, 'Forget card 3').focus()
    await page.keyboard.press('End') // loads 2,000 more
    await expect(button(page, 'Save card 1999')).toBeInViewport()
    const before = await top('Save card 1999')
    await expect(button(page, 'Save card 2003')).toBeVisible()
    expect(await top('Save card 1999')).toBe(before)
    await expect(button(page, 'Forget card 3')).toBeFocused()
  })
})

test('rows that come while their screen still grows into place are as wide as it will be', async ({ app, page }) => {
  const widthAt = async (scale: number) => {
    await app.open()
    const grow = (scale: number) => page.evaluate(scale => (document.body.style.scale = `${scale}`), scale)
    await grow(scale)
    await app.openScreen('Retailers2')
    await app.restingPage()
    await grow(1)
    const row = await page.getByRole('button', { name: /^Acme Shoes/ }).boundingBox()
    return Math.round(row?.width ?? 0) // the last of the slide's movement is less than a point
  }
  expect(await widthAt(0.9)).toBe(await widthAt(1))
})
