import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import type { Post } from '../src/types/feed'
import { chooseFile } from './chooseFile'
import { expect, test } from './journey'
import type { World } from './services'

const MEDIA_STORE = '/paas/s3/object/kelpa-downloads'
const video = { name: 'shoes.mp4', mimeType: 'video/mp4', buffer: readFileSync('server/videos/shoes.mp4') }
const picture = {
  name: 'wide.svg',
  mimeType: 'image/svg+xml',
  buffer: Buffer.from(
    '<svg xmlns="http://www.w3.org/2000/svg" width="900" height="600"><path d="M0 0h450v600H0z"/></svg>',
  ),
}

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

async function openSources(page: Page, tab: string) {
  await press(page, 'Shop')
  await page.getByRole('button', { name: 'Add post' }).dblclick({ delay: 50 })
  await page.getByRole('tab', { name: tab }).click()
}

async function pickFile(page: Page, button: string, file: typeof video) {
  await openSources(page, 'Upload')
  await chooseFile(page, button, file)
}

/** Newest first. */
const postsOf = ({ records }: World) =>
  (records.accounts['u-ana']?.feed ?? []).filter(entry => !entry.isTop).map(({ data }) => data as Post)

const proportions = ({ cover }: Post) => cover.width / cover.height

/** How a cover stands on the page. */
async function shownProportions(page: Page, { cover }: Post) {
  const box = await page
    .locator(`img[src^=${JSON.stringify(cover.url)}]`)
    .first()
    .boundingBox()
  return box ? box.width / box.height : 0
}

test('all that a creator adds stands on her page with its cover, also after a reload', async ({ app, page, world }) => {
  await app.signIn('ana@example.com')
  await press(page, 'Edit Bio')

  await openSources(page, 'Instagram')
  await press(page, 'Choose posts')
  /** After the last one no other can be ticked. */
  const tick = async (most: number) => {
    const free = page.getByRole('checkbox', { checked: false, disabled: false })
    for (let ticked = 0; ticked < most; ticked++) await free.first().click()
    await expect(free).toHaveCount(0)
  }
  await tick(20)
  await page.getByRole('button', { name: 'Save', exact: true }).dblclick()
  await press(page, 'Confirm')
  expect(postsOf(world).filter(({ from }) => from === 'PostFromInstagram')).toHaveLength(20)

  await page.evaluate(() => window.kelpaTest.tiktok({ authCode: 'mine' }))
  await expect(page.getByText('Select posts')).toBeVisible()
  await tick(10)
  await press(page, 'Save')
  await press(page, 'Confirm')
  expect(postsOf(world).filter(({ from }) => from === 'PostFromTikTok')).toHaveLength(10)

  await pickFile(page, 'Select Image file', picture)
  await page.getByRole('radio', { name: '3:4' }).click()
  await press(page, 'Save')
  await press(page, 'Got it')
  await pickFile(page, 'Select Video file', video)
  await page.getByRole('radio', { name: 'Frame 2' }).click()
  await press(page, 'Save')
  await press(page, 'Got it')
  await page.getByRole('button', { name: 'Shop', exact: true }).click({ trial: true }) // the way back is over

  await app.reload()
  await press(page, 'Edit Bio')
  const [ofVideo, ofPicture, ofTikTok] = postsOf(world) as [Post, Post, Post]
  expect([ofVideo, ofPicture].map(proportions)).toEqual([1, expect.closeTo(3 / 4, 2)])
  for (const post of [ofVideo, ofPicture, ofTikTok]) {
    await expect.poll(() => shownProportions(page, post)).toBeCloseTo(proportions(post), 1)
  }
})

test('an upload that is stopped, refused or cut off leaves nothing behind and can begin again', async ({
  app,
  page,
  world,
}) => {
  await app.signIn('ana@example.com')
  await press(page, 'Edit Bio')
  const before = postsOf(world).length

  await world.fault({ path: MEDIA_STORE, hang: true })
  await pickFile(page, 'Select Video file', video)
  await expect(page.getByRole('progressbar', { name: 'Uploading' })).toBeVisible()
  await press(page, 'Cancel')
  await press(page, 'Sure')

  await world.fault({ path: MEDIA_STORE, status: 413, body: { message: 'Too large' } })
  await pickFile(page, 'Select Video file', video)
  await press(page, 'Got it')
  await world.fault({ path: MEDIA_STORE, status: 500 })
  await pickFile(page, 'Select Video file', video)
  await press(page, 'OK')
  await world.fault({ path: MEDIA_STORE, drop: true })
  await pickFile(page, 'Select Video file', video)
  await press(page, 'Try again')
  await expect(page.getByRole('radio', { name: 'Frame 2' })).toBeVisible()
  await press(page, 'Cancel')
  await press(page, 'Sure')

  await pickFile(page, 'Select Image file', picture)
  await world.fault({ method: 'POST', path: '/kelpa/v2/feeds', status: 400 })
  const save = page.getByRole('button', { name: 'Save', exact: true })
  await save.click()
  await expect
    .poll(() => world.requests('/kelpa/v2/feeds').then(all => all.filter(({ method }) => method === 'POST').length))
    .toBe(1)
  expect(postsOf(world)).toHaveLength(before)
  await world.fault({ method: 'POST', path: '/kelpa/v2/feeds', delayMs: 1000 })
  await save.dblclick()
  await expect(page.getByRole('button', { name: 'Cancel' })).toBeDisabled()
  await press(page, 'Got it')
  expect(postsOf(world)).toHaveLength(before + 1)
})

test('a DEZ page is checked, imported with its progress, and unbound', async ({ app, page, world }) => {
  await app.signIn('ana@example.com')
  await press(page, 'Edit Bio')
  await openSources(page, 'DEZ')
  await press(page, 'Enter your DEZ account URL')
  const address = page.getByPlaceholder('Enter your DEZ account URL')
  await address.fill('https://shop.example/anna')
  await world.fault({ path: '/kelpa/v1/dez/url/check', delayMs: 1000 })
  await press(page, 'Submit')
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible()
  await expect(page.getByText('Please enter a valid DEZ account URL.')).toBeVisible()

  const bind = async () => {
    await address.fill('https://dez.example/anna')
    await press(page, 'Submit')
    await expect(page.getByText('DEZ account: anna')).toBeVisible()
    await press(page, 'Sure')
  }
  await world.fault({ path: '/kelpa/v1/dez/post/jobs', status: 400 })
  await bind()
  await press(page, 'Enter your DEZ account URL')
  await world.fault({ path: '/kelpa/v1/dez/user/self', status: 500 })
  await bind()
  await expect(page.getByText('Syncing progress')).toBeVisible()
  await expect(page.getByText(/^[1-9]\d%$/)).toBeVisible()
  await world.fault({ path: '/kelpa/v2/who', drop: true })
  await expect(page.getByText('Congratulations!')).toBeVisible()
  await expect(page.getByText('https://dez.example/anna')).toBeVisible()
  expect(postsOf(world)[0]?.title).toBe('From DEZ')
  await expect(page.getByText('Internal Server Error')).toBeHidden()

  await world.fault({ path: '/kelpa/v1/dez/unbind', status: 500 })
  app.expectError(/500/)
  await press(page, 'Clear')
  await press(page, 'Sure')
  await press(page, 'OK')
  await expect(page.getByText('https://dez.example/anna')).toBeVisible()
  await expect(page.getByText('You cannot save changes.')).toBeHidden() // one toast at a time
  await press(page, 'Clear')
  await press(page, 'Sure')
  await expect(page.getByText('DEZ account URL cleared')).toBeVisible()
  await press(page, 'Enter your DEZ account URL')
  await expect(address).toHaveValue('')
})

test('a creator is asked once about a DEZ page that has gone stale', async ({ app, page, world }) => {
  const ana = world.records.accounts['u-ana']
  if (!ana) throw new Error('Anna is missing')
  const url = 'https://dez.example/anna'
  Object.assign(ana.user, { dezUserName: 'anna', dezUrl: url })
  const job = { status: 'JobStatusDone', type: 'JobTypeDaily', progress: 100, timeoutForUpdate: true } as const
  ana.dezJob = { url, source: 'UserSourceDez', ...job }
  delete ana.remoteStorage['bio/notNewPostForSevenDay']

  await app.signIn('ana@example.com')
  await press(page, 'Edit Bio')
  await press(page, 'Update')
  await expect(page.getByText(url)).toBeVisible()
  await app.reload()
  await press(page, 'Edit Bio')
  await press(page, 'Shop')
  await expect(page.getByRole('button', { name: 'Add post' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Update' })).toBeHidden()
})
