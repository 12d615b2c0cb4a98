import type { Page } from '@playwright/test'
import { tapTwice } from './finger'
import { expect, test } from './journey'

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true })

test('the second of two quick taps presses nothing that has come up or moved under the finger', async ({
  app,
  page,
  world,
}) => {
  const pages = () => JSON.stringify(world.records.accounts['u-ana']?.templates)
  const before = pages()
  await app.signIn('ana@example.com')
  await button(page, 'Edit Bio').tap()

  const sheet = page.getByRole('dialog')
  const places = [
    // where a font comes up
    { opener: 'Appearance', tapped: sheet.getByRole('tab', { name: 'TEXT' }), next: sheet.getByText('HEADINGS') },
    // an icon
    {
      opener: 'Links',
      tapped: sheet.getByText('Summer sale'),
      next: sheet.getByLabel('No icon').and(page.getByRole('radio', { checked: true })),
    },
    // nothing: the sheet is lower now
    { opener: 'Profile', tapped: sheet.getByText("Anna's shop"), next: sheet.getByRole('textbox', { name: 'NAME' }) },
  ]
  for (const { opener, tapped, next } of places) {
    await button(page, opener).tap()
    await tapTwice(page, tapped)
    await expect(next).toBeVisible()
    await app.restingPage()
    while (await sheet.isVisible()) await page.keyboard.press('Escape')
  }
  expect(pages()).toBe(before)
  await button(page, 'Back').tap()

  await page.getByRole('tab', { name: 'Products' }).tap()
  await button(page, 'My saved').tap()
  await tapTwice(page, button(page, /^Unsave /).nth(2)) // the next card closes up
  await expect(page.getByText('SAVED | 6')).toBeVisible()
})

test('two quick taps on what stays in its place both count', async ({ app, page }) => {
  await app.signIn('ana@example.com')
  await page.getByRole('tab', { name: 'Products' }).tap()
  await tapTwice(page, button(page, 'Save Linen Maxi Dress').first())
  await expect(button(page, 'Save Linen Maxi Dress').first()).toBeVisible()
})
