import { expect, type Page } from '@playwright/test'

/** Opens the picker of a sheet with one of its buttons and chooses a time such as "2027-03-14T22:30". */
export async function pickTime(page: Page, button: RegExp, time: string) {
  await page.getByRole('dialog').first().getByRole('button', { name: button }).click()
  await page.getByLabel('Date and time').fill(time)
  await page.getByRole('button', { name: 'OK' }).click()
  await expect(page.getByRole('alertdialog')).toBeHidden()
}
