import type { Page } from '@playwright/test'
import type { BioTemplate, TemplateNode } from '../src/types/template'
import { setLinkSwitch } from '../src/utils/template/blockAccessors'
import { expect, test } from './journey'
import type { World } from './services'

const TEMPLATES = '/kelpa/v2/bio/templates'

const openBio = (page: Page) => page.getByText('BIO', { exact: true }).click()
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

const pagesOf = (world: World, account: string) => world.records.accounts[account]?.templates ?? []

/** Starts a page and names its shop, which is all that it takes to tell it from others. */
async function startPage(page: Page, cover: string, shopName: string) {
  await press(page, cover)
  await nameShop(page, 'My Shop', shopName)
}

async function nameShop(page: Page, from: string, to: string) {
  await page.getByText(from, { exact: true }).click()
  await page.getByPlaceholder('Enter your shop name').fill(to)
  await press(page, 'Submit')
  await expect(page.getByText(to, { exact: true })).toBeVisible()
}

test('a new creator starts a page, finds it again, publishes it and deletes another', async ({ app, page, world }) => {
  await app.signIn('new@example.com')
  await openBio(page)
  await expect(page.getByText('Start from a Template')).toBeVisible()
  await app.checkScreen()
  await page.getByRole('tab', { name: 'Show Arch style' }).click()
  await startPage(page, 'Arch style', 'Nina finds')
  await app.checkScreen()

  await app.reload()
  await openBio(page)
  await app.checkScreen()
  await press(page, 'Edit draft 1')
  await expect(page.getByText('Nina finds')).toBeVisible()
  await press(page, 'PUBLISH')
  await press(page, 'Sure')
  await expect(page.getByText('Published:')).toBeVisible()
  await expect(page.getByRole('heading', { name: 'Share my BIO' })).toBeVisible()
  await press(page, 'Close')

  await press(page, 'Back')
  await page.getByRole('tab', { name: 'All' }).click()
  await press(page, 'Centred style')
  await press(page, 'Back')
  await expect(page.getByRole('button', { name: 'Edit published page' })).toBeVisible()
  await press(page, 'Delete draft 1')
  await press(page, 'Sure')
  await expect(page.getByText('Template deleted.')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Edit draft 1' })).toBeHidden()

  expect(pagesOf(world, 'u-new').map(({ parentId, status, data }) => [parentId, status, data.shopTitle])).toEqual([
    ['module3', 'Published', 'Nina finds'],
  ])
})

test('the thirteenth page is refused with a reason', async ({ app, page, world }) => {
  await app.signIn('old@example.com')
  await press(page, 'Close') // the note about her taxes
  await openBio(page)
  await page.getByRole('tab', { name: 'All' }).click()
  await press(page, 'Centred style')
  await expect(page.getByText('Maximum 12 templates allowed')).toBeVisible()
  expect(pagesOf(world, 'u-old')).toHaveLength(12)
})

test('edits that do not get through are sent later', async ({ app, page, context, world }) => {
  const storedName = () => pagesOf(world, 'u-new')[0]?.data.shopTitle
  const failedSave = page.getByText('You cannot save changes.')
  await app.signIn('new@example.com')
  await openBio(page)
  await startPage(page, 'Centred style', 'Online')
  await expect.poll(storedName).toBe('Online')

  await context.setOffline(true)
  await expect(page.getByRole('alert')).toBeVisible()
  await expect(page.getByRole('alert')).toBeHidden()
  await nameShop(page, 'Online', 'Offline')
  await expect(failedSave).toBeVisible()
  expect(storedName()).toBe('Online')
  await context.setOffline(false)
  await expect.poll(storedName).toBe('Offline')

  await expect(failedSave).toBeHidden()
  await world.fault({ method: 'POST', path: TEMPLATES, drop: true })
  await nameShop(page, 'Offline', 'Cut off')
  await expect(failedSave).toBeVisible()
  await app.reload()
  await expect.poll(storedName).toBe('Cut off')
})

test('late and failed answers bring no other page into the editor', async ({ app, page, context, world }) => {
  await app.signIn('new@example.com')
  await openBio(page)
  await startPage(page, 'Centred style', 'First')
  await press(page, 'Back')
  await page.getByRole('tab', { name: 'All' }).click()
  await startPage(page, 'Centred style', 'Second')
  await press(page, 'Back')
  const first = pagesOf(world, 'u-new')[1]

  await world.forgetRequests()
  await world.fault({ method: 'GET', path: `${TEMPLATES}/${first?.id}`, delayMs: 1500 })
  await press(page, 'Edit draft 2')
  await expect(page.getByText('Second', { exact: true })).toBeHidden()
  await press(page, 'Back')
  await press(page, 'Edit draft 1')
  await expect(page.getByText('Second', { exact: true })).toBeVisible()
  await expect.poll(() => world.requests(`${TEMPLATES}/${first?.id}`)).toHaveLength(1)
  await page.waitForTimeout(1500)
  await expect(page.getByText('Second', { exact: true })).toBeVisible()

  await press(page, 'Back')
  await context.setOffline(true)
  await press(page, 'Edit draft 2')
  await expect(page.getByRole('heading', { name: 'No Internet Connection' })).toBeVisible()
  await context.setOffline(false)
  await press(page, 'Refresh')
  await expect(page.getByText('First', { exact: true })).toBeVisible()
})

test('a page that was deleted on another phone goes as soon as it is edited, with a word', async ({
  app,
  page,
  world,
}) => {
  const drafts = page.getByRole('button', { name: /^Edit draft/ })
  await app.signIn('ana@example.com')
  await openBio(page)
  await page.getByRole('tab', { name: 'All' }).click()
  await press(page, 'Centred style')
  await expect(page.getByText('+ Links')).toBeVisible()
  pagesOf(world, 'u-ana').shift()
  await page.evaluate(() => void window.kelpaTest.editPage(tree => void tree.pop()))
  await expect(page.getByText('This page no longer exists.')).toBeVisible()
  await expect(drafts).toHaveCount(1)
})

test('a low page waits for its shop no longer than the shop takes to answer', async ({ app, page, world }) => {
  const draft = pagesOf(world, 'u-old').find(({ parentId }) => parentId === 'module6')
  setLinkSwitch(draft?.block, false)
  await page.setViewportSize({ width: 320, height: 640 })
  await app.signIn('old@example.com')
  await press(page, 'Close') // the note about her taxes
  await world.fault({ path: '/kelpa/v2/feeds', status: 400, delayMs: 4000 })
  await app.openScreen('BioEdit', { id: draft?.id })
  const preview = page.getByRole('button', { name: 'Preview' })
  await press(page, 'Got it')
  await expect(page.getByText('My Shop').last()).toBeAttached()
  await expect(preview).toBeDisabled()
  await expect(preview).toBeEnabled()
})

test('a page with holes in it can be opened, changed and saved', async ({ app, page, world }) => {
  const withHoles = (tree: TemplateNode[]): unknown =>
    tree.map(({ props, ...node }) => ({
      ...node,
      style: null,
      props: props.children ? { ...props, children: withHoles(props.children), linkGroupStyle: null } : null,
    }))
  const holes: [string, (stored: BioTemplate) => object][] = [
    ['styles and props', ({ block }) => ({ block: withHoles(block), covers: null, metadata: null })],
    ['texts and links', () => ({ data: { name: null, socials: null, links: [null, { title: null }] } })],
    ['blocks', ({ block }) => ({ block: [null, ...block.slice(1, 2)], data: null })],
    ['everything', () => ({ block: null, data: null })],
  ]
  await app.signIn('old@example.com')
  await press(page, 'Close') // the note about her taxes
  for (const [index, stored] of pagesOf(world, 'u-old').slice(0, 12).entries()) {
    const [name, make] = holes[Math.floor(index / 3)] ?? []
    Object.assign(stored, make?.(stored))
    await test.step(`${stored.parentId} without ${name}`, async () => {
      await page.evaluate(id => window.kelpaTest.open('BioEdit', { id }), stored.id)
      await expect(page.getByText('Made With').last()).toBeVisible()
      if (index === 0) await press(page, 'Got it')
      await page.evaluate(() =>
        window.kelpaTest.editPage(tree => {
          tree.push({ moduleName: 'Later', props: {} })
        }),
      )
      const saved = () => pagesOf(world, 'u-old').find(({ id }) => id === stored.id)
      await expect.poll(() => saved()?.block.at(-1)?.moduleName).toBe('Later')
      await press(page, 'Back')
    })
  }
})

test('visitors who are not even guests are asked to sign in', async ({ app, page, world }) => {
  await world.fault({ method: 'POST', path: '/auth/login', times: 20, drop: true })
  await app.open()
  await openBio(page)
  await press(page, 'Centred style')
  await expect(page.getByText(/^sign ?in$/i).first()).toBeVisible()
  expect(await world.requests(TEMPLATES)).toEqual([])
})
