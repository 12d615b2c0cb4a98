import type { Page } from '@playwright/test'
import { touch } from './finger'
import { expect, test } from './journey'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last()
const row = (page: Page, name: string) => page.getByRole('button', { name: `${name} ` })
const save = (page: Page) => button(page, 'Save').tap()

const names = (page: Page) => page.getByRole('button', { name: '/ 999 items' }).allInnerTexts()

test.beforeEach(async ({ app, page }) => {
  await app.signIn('ana@example.com')
  await app.openScreen('BioEdit')
  await expect(page.getByRole('tab', { name: 'Summer' }).last()).toBeVisible()
  await app.openScreen('BioCollections')
})

/** Presses a button that a swipe of a row uncovers. */
async function swipeTo(page: Page, name: string, action: 'Share' | 'Delete') {
  const { y = 0 } = (await row(page, name).boundingBox()) ?? {}
  const finger = await touch(page, { x: 300, y: y + 30 })
  await finger.moveTo({ x: 120, y: y + 30 })
  await finger.lift()
  await page.getByRole('group').filter({ hasText: name }).getByRole('button', { name: action }).tap()
}

/** The grid stays covered for its first eight seconds. */
const addItems = async (page: Page, ...places: number[]) => {
  await button(page, /^Add items/).tap()
  await expect(page.getByRole('progressbar').last()).toBeHidden()
  for (const place of places) await page.getByRole('checkbox').nth(place).tap()
  await save(page)
}

test('a collection is created, filled, renamed and emptied again, also while the network comes and goes', async ({
  app,
  page,
}) => {
  await button(page, 'Create a collection').tap()
  const name = page.getByRole('textbox', { name: 'Name' })
  await name.fill('Gifts')
  await expect(page.getByText('Please enter a different name.')).toBeVisible()
  await expect(button(page, 'Save')).toBeDisabled()
  await name.fill('Weekend')
  await app.checkScreen()
  await addItems(page, 0, 2)
  await expect(page.getByText('Collection updated.')).toBeVisible()

  await page.context().setOffline(true)
  await save(page)
  await expect(row(page, 'Weekend 2 / 999 items')).toBeDisabled()
  await row(page, 'Summer').tap()
  await expect(button(page, 'Refresh')).toBeVisible()
  await page.context().setOffline(false)
  await button(page, 'Refresh').tap()
  await expect(page.getByText('Item added')).toBeVisible()
  await button(page, 'Back').tap()
  await button(page, 'Discard').tap()
  await expect(row(page, 'Weekend 2 / 999 items')).toBeEnabled()

  await row(page, 'Weekend').tap()
  await expect(button(page, 'Add items (2 / 999)')).toBeVisible()
  await button(page, /^Manage/).tap()
  await button(page, 'Remove').tap()
  await expect(button(page, 'Add items (1 / 999)')).toBeVisible()
  await name.fill('Sunday')
  await save(page)
  await expect(row(page, 'Sunday 1 / 999 items')).toBeVisible()

  await app.reload()
  await app.openScreen('BioEdit')
  await page.getByRole('tab', { name: 'Sunday' }).last().tap()
  await expect(page.getByRole('tab', { name: 'Sunday' }).last()).toHaveAttribute('aria-selected', 'true')
})

test('a changed collection is left by no way without a question, but for an ended session', async ({
  app,
  page,
  world,
}) => {
  const question = page.getByText('Leave without saving?')
  const name = page.getByRole('textbox', { name: 'Name' })
  const rename = async (from: string, to: string) => {
    await row(page, from).tap()
    await name.fill(to)
  }
  await row(page, 'Summer').tap()
  await expect(name).toBeVisible()
  await page.goBack()
  await expect(name).toBeHidden()

  await rename('Summer', 'Autumn')
  await page.goBack()
  await button(page, 'Discard').tap()
  await rename('Summer', 'Winter')
  await app.openScreen('AddPostToCollection')
  await app.openScreen('Home')
  await expect(question).toBeVisible() // the screen below has a "Save" of its own
  await button(page, 'Save').tap()
  await expect(page.getByRole('heading', { name: 'Create Link' })).toBeVisible()

  await app.openScreen('BioCollections')
  await rename('Winter', 'Snow')
  await app.openScreen('BioCollections') // above it, as a push does
  await row(page, 'Gifts').tap()
  await button(page, 'Save').tap()
  await expect(name).toHaveValue('Gifts')
  await page.goBack()
  await rename('Snow', 'Spring')
  await page.goBack()
  await expect(question).toBeVisible()
  await world.tokens({ revoke: 'access', refuseRefresh: true })
  await app.openScreen('Earnings')
  await expect(page.getByText('Log in to check my bio')).toBeVisible()
  await expect(question).toBeHidden()
})

test('collections are dragged into a new order, shared and deleted', async ({ app, page, world }) => {
  await row(page, 'Summer').tap({ trial: true }) // the screen has come to rest
  const { y = 0 } = (await row(page, 'Summer').boundingBox()) ?? {}
  const finger = await touch(page, { x: 100, y: y + 30 })
  await page.waitForTimeout(600)
  await finger.moveTo({ x: 100, y: y + 110 })
  await finger.lift()
  await expect.poll(() => names(page)).toEqual([expect.stringContaining('Gifts'), expect.stringContaining('Summer')])
  await expect.poll(() => world.records.accounts['u-ana']?.collections[0]?.name).toBe('Gifts')
  await app.checkScreen()

  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await swipeTo(page, 'Summer', 'Share')
  await button(page, 'Copy link').tap()
  await expect(page.getByText('Collection link copied')).toBeVisible()
  const link = await page.evaluate(() => navigator.clipboard.readText())
  expect(link).toMatch(/\/ana\/collection\/[\w-]+\/[\w-]+$/)
  expect(await (await page.request.get(link)).text()).toContain('<h1>Summer</h1>')

  await swipeTo(page, 'Gifts', 'Delete')
  await button(page, 'Sure').tap()
  await expect(row(page, 'Gifts')).toBeHidden()
  await expect.poll(() => world.records.accounts['u-ana']?.collections).toHaveLength(1)
})

test('ten collections are enough', async ({ app, page, world }) => {
  const ana = world.records.accounts['u-ana']
  for (let number = 3; number <= 10; number++)
    ana?.collections.push({ id: `c${number}`, name: `Number ${number}`, contents: [] })
  await app.openScreen('Home')
  await app.openScreen('BioEdit')
  await expect(page.getByRole('tab', { name: 'Number 10' }).last()).toBeAttached()
  await app.openScreen('BioCollections')
  await button(page, 'Create a collection').tap()
  await expect(page.getByText('You`ve reached the limit of 10 collections.')).toBeVisible()
})
