import type { Page } from '@playwright/test'
import { Resvg } from '@resvg/resvg-js'
import type { TemplateStyle } from '../src/types/template'
import { chooseFile } from './chooseFile'
import { expect, test } from './journey'
import type { World } from './services'

const portrait = new Resvg(
  '<svg xmlns="http://www.w3.org/2000/svg" width="90" height="120"><path d="M0 0h90v120H0z"/></svg>',
)
  .render()
  .asPng()

const press = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true }).click()

async function write(page: Page, field: string, hint: string, text: string) {
  await press(page, field)
  await page.getByPlaceholder(hint).fill(text)
  await press(page, 'Submit')
}

const upload = (page: Page, buffer: Buffer) =>
  chooseFile(page, 'Upload a profile image', { name: 'me.png', mimeType: 'image/png', buffer })

const pageOf = ({ records }: World, account: string, style: TemplateStyle) =>
  records.accounts[account]?.templates.find(({ parentId }) => parentId === style)

test('a creator writes who she is and changes her picture', async ({ app, page, world }) => {
  const mine = () => pageOf(world, 'u-ana', 'module7')
  await app.signIn('ana@example.com')
  await page.getByRole('button', { name: 'Edit Bio' }).click()
  await page.getByRole('button', { name: 'Profile', exact: true }).click()
  await app.checkScreen()
  await write(page, "NAME: Anna's shop", 'Enter your name', 'Anna, who writes far too much')
  await expect(page.getByText('You can enter up to 25 characters.')).toBeVisible()
  await app.checkScreen()
  await page.getByPlaceholder('Enter your name').fill('Anna K.')
  await press(page, 'Submit')
  await write(page, 'BIO DESCRIPTION 1: Everyday looks from Portland', 'Describe yourself', '')
  await expect.poll(() => mine()?.data).toMatchObject({ name: 'Anna K.', label: '' })

  await press(page, 'Remove the profile image')
  await upload(page, Buffer.alloc(10 * 1024 * 1024 + 1))
  await expect(page.getByText('Max. File size:10M')).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()
  await page.getByRole('button', { name: 'Profile image' }).click()
  await upload(page, portrait)
  await page.getByRole('button', { name: 'Save' }).tap({ trial: true })
  await page.goBack()
  await upload(page, portrait)
  await page.getByRole('button', { name: 'Save' }).tap()
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Remove the profile image' })).toBeVisible()
  await expect.poll(() => JSON.stringify(mine()?.block)).toContain('/media/https')

  await app.reload()
  await page.getByRole('button', { name: 'Edit Bio' }).click()
  await expect(page.getByRole('button', { name: 'Anna K.' })).toBeVisible()
})

const STYLES = [
  ['module3', { 'Tell us about yourself': 'introduction' }],
  ['module6', { 'Describe yourself': 'marquee', 'Tell us about yourself': 'introduction' }],
] as const

for (const [style, texts] of STYLES) {
  test(`the texts of ${style} reach their places`, async ({ app, page, world }) => {
    const mine = () => pageOf(world, 'u-old', style)
    await app.signIn('old@example.com')
    await page.getByRole('button', { name: 'Close' }).click() // the note about her taxes
    await app.openScreen('BioEdit', { id: mine()?.id })
    await page.getByRole('button', { name: 'Got it' }).click()
    await page.getByRole('button', { name: 'Profile', exact: true }).click()
    const fields = page.getByRole('dialog').getByRole('button')
    for (const [hint, field] of Object.entries(texts)) {
      await fields.nth(hint === 'Describe yourself' ? 2 : -2).click()
      await page.getByPlaceholder(hint).fill(`My ${field}`)
      await press(page, 'Submit')
      await expect.poll(() => mine()?.data).toMatchObject({ [field]: `My ${field}` })
    }
  })
}

test('a page in a style of a later version opens with all its sheets', async ({ app, page, world }) => {
  const draft = pageOf(world, 'u-ana', 'module3')
  Object.assign(draft ?? {}, { parentId: 'module9' })
  await app.signIn('ana@example.com')
  await app.openScreen('BioEdit', { id: draft?.id })
  for (const name of ['Profile', 'Appearance', 'Socials', 'Links']) {
    await page.getByRole('toolbar').getByRole('button', { name }).click()
    await expect(page.getByRole('dialog', { name })).toBeVisible()
    await page.keyboard.press('Escape')
    await expect(page.getByRole('dialog')).toBeHidden()
  }
})
