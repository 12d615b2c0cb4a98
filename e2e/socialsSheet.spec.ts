import type { Page } from '@playwright/test'
import { expect, test } from './journey'
import type { World } from './services'

const sheet = (page: Page) => page.getByRole('dialog')
const press = (page: Page, name: string) => sheet(page).getByRole('button', { name, exact: true }).click()

const stored = ({ records }: World) =>
  records.accounts['u-ana']?.templates.find(({ status }) => status === 'Published')?.data.socials ?? []
const names = (world: World) => stored(world).map(({ icon }) => icon)

test('a creator adds, colours, sorts and deletes her accounts', async ({ app, page, world }) => {
  await app.signIn('ana@example.com')
  await page.getByRole('button', { name: 'Edit Bio' }).click()
  await page.getByRole('button', { name: 'Socials' }).click()
  await app.checkScreen()
  await expect(sheet(page).getByRole('button', { name: 'Add Instagram' })).toBeDisabled()
  await press(page, 'Add Youtube')
  await press(page, 'Save')
  await expect(page.getByText('Please enter a username/URL.')).toBeVisible()
  await press(page, 'https://www.youtube.com/user/username')
  await page.getByRole('textbox', { name: 'Youtube' }).fill(' ana tube ')
  await press(page, 'Submit')
  await press(page, 'EDIT STYLE')
  await press(page, 'Custom')
  await page.getByRole('textbox', { name: 'Hex' }).fill('#00ff00')
  await app.checkScreen()
  await press(page, 'Save')
  await press(page, 'Save')
  await expect
    .poll(() => stored(world)[3])
    .toMatchObject({
      icon: 'Youtube',
      value: 'anatube',
      iconColor: '#00FF00',
      iconColorStyle: 'Custom',
    })

  await press(page, 'Delete ana.tt')
  await page.getByRole('button', { name: 'Sure' }).click()
  await sheet(page).getByRole('group').filter({ hasText: 'anatube' }).press('Alt+ArrowUp')
  await expect.poll(() => names(world)).toEqual(['Instagram', 'Youtube', 'Social'])

  await app.reload()
  await page.getByRole('button', { name: 'Edit Bio' }).click()
  await page.getByRole('button', { name: 'Youtube', exact: true }).click()
  await press(page, 'Default')
  await press(page, 'Save')
  await expect(sheet(page)).toBeHidden()
  await expect.poll(() => stored(world)[1]).toMatchObject({ value: 'anatube', iconColorStyle: 'Default' })
})

test('a page has room for eight accounts', async ({ app, page, world }) => {
  const accounts = stored(world)
  for (let number = accounts.length; number < 8; number++) {
    accounts.push({
      icon: 'Social',
      value: `https://ana.example/${number}`,
      iconColor: '#222222',
      iconColorStyle: 'Custom',
    })
  }
  await app.signIn('ana@example.com')
  await page.getByRole('button', { name: 'Edit Bio' }).click()
  await page.getByRole('button', { name: 'Add a social account' }).click()
  await expect(sheet(page).getByRole('button', { name: 'Add Others' })).toBeDisabled()
  await app.checkScreen()
})
