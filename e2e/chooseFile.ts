import type { FileChooser, Page } from '@playwright/test'

/** Presses a button that asks for a file, and hands it over. */
export async function chooseFile(page: Page, button: string, file: Parameters<FileChooser['setFiles']>[0]) {
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: button, exact: true }).filter({ visible: true }).last().tap()
  await (await chooser).setFiles(file)
}
