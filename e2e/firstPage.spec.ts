import type { Page } from '@playwright/test'
import { expect, test } from './journey'
import { phoneWith } from './phone'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click()

async function write(page: Page, field: string, hint: string, text: string) {
  await press(page, field)
  await page.getByPlaceholder(hint, { exact: true }).fill(text)
  await press(page, 'Submit')
}

/** Whatever is wider than the phone can't be read or pressed. */
const overhang = (page: Page) => page.evaluate(() => document.documentElement.scrollWidth - window.innerWidth)

for (const [style, width] of [
  ['Arch style', 360],
  ['Magazine style', 390],
  ['Centred style', 360],
] as const) {
  test(`from nothing to a published page: ${style}, ${width} wide`, async ({ app, page, world, browser }) => {
    await page.setViewportSize({ width, height: width * 2 })
    await app.signIn('new@example.com')
    await page.getByText('BIO', { exact: true }).click()
    if (style !== 'Centred style') await page.getByRole('tab', { name: `Show ${style}` }).click()
    await press(page, style)
    await expect(page.getByText('+ Links')).toBeVisible()

    await press(page, 'Profile')
    await write(page, 'Enter your name', 'Enter your name', 'Maximiliane von Hohenberg')
    await page.keyboard.press('Escape')

    await press(page, 'Appearance')
    await page.getByRole('radio', { name: 'Laurel' }).click()
    await page.getByRole('tab', { name: 'TEXT' }).click()
    await press(page, 'Custom color')
    await page.getByLabel('Hex').fill('#7a1f3d')
    await press(page, 'Submit')
    await app.checkScreen()
    await press(page, 'Close')

    await press(page, 'Links')
    await press(page, 'Add a link')
    await write(page, 'Enter link name', 'Enter link name', 'My podcast')
    await write(page, 'Enter Link URL', 'Enter Link URL', 'nina.example/podcast')
    await press(page, 'Save')
    await page.keyboard.press('Escape')
    await expect(page.getByRole('dialog')).toBeHidden()

    await press(page, 'Preview')
    await expect(page.getByText('+ Links').filter({ visible: true })).toHaveCount(0)
    await expect(page.getByText('Maximiliane von Hohenberg').filter({ visible: true })).toHaveCount(1)
    expect(await overhang(page)).toBe(0)
    await press(page, 'Close')
    await press(page, 'PUBLISH')
    await press(page, 'Sure')
    await expect(page.getByRole('heading', { name: 'Share my BIO' })).toBeVisible()

    const otherPage = await (await browser.newContext()).newPage()
    await phoneWith(otherPage, world).signIn('new@example.com')
    await press(otherPage, 'Edit Bio')
    await expect(otherPage.getByText('My podcast', { exact: true })).toBeVisible()
    await expect(otherPage.getByText('Maximiliane von Hohenberg').last()).toHaveCSS('color', 'rgb(122, 31, 61)')
    await otherPage.context().close()
  })
}
