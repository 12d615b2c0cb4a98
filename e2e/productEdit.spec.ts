import type { Page } from '@playwright/test'
import type { Product } from '../src/types/product'
import { touch } from './finger'
import { expect, test } from './journey'
import type { World } from './services'

/** The one in Anna's shop that was made from an address. */
const converted = ({ records }: World) =>
  records.accounts['u-ana']?.feed.find(({ type, data }) => type === 'Product' && (data as Product).from === 'Converts')
    ?.data as Product

const pictures = ({ sku }: Product) => sku.resource.medias.map(({ detail }) => new URL(detail.originalUrl).search)

async function middleOf(page: Page, name: string) {
  const cell = page.getByLabel(name, { exact: true })
  await cell.hover({ trial: true }) // once its screen has come to rest
  const box = await cell.boundingBox()
  if (!box) throw new Error(`${name} is not on the screen`)
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 }
}

test('the pictures of a product change places by finger, go by mouse, and are saved', async ({ app, page, world }) => {
  await app.signIn('ana@example.com')
  await page.getByRole('button', { name: 'Edit Bio' }).click()
  const card = page.getByText('Cherry Lip Oil')
  await expect(page.getByText('My newsletter')).toBeVisible()
  await page.mouse.move(200, 500)
  await expect(async () => {
    await page.mouse.wheel(0, 600)
    await expect(card).toBeInViewport({ timeout: 300 })
  }).toPass()
  await card.click()
  await expect(page.getByText('Edit product details')).toBeVisible()
  const save = page.getByRole('button', { name: 'Save', exact: true })
  await expect(save).toBeDisabled()
  const [first, second, third] = pictures(converted(world))

  const finger = await touch(page, await middleOf(page, 'Cover'))
  await expect(page.getByText('Delete', { exact: true })).toBeVisible()
  await finger.moveTo(await middleOf(page, 'Picture 3'))
  await finger.lift()
  await save.click()
  await expect.poll(() => pictures(converted(world))).toEqual([third, second, first])
  expect(converted(world).sku.resource.medias.map(({ isDefault }) => isDefault)).toEqual([true, false, false])

  const { x, y } = await middleOf(page, 'Picture 2')
  await page.mouse.move(x, y)
  await page.mouse.down()
  await expect(page.getByText('Delete', { exact: true })).toBeVisible()
  await page.mouse.move(195, 800, { steps: 8 })
  await page.mouse.up()
  await save.click()
  await expect.poll(() => pictures(converted(world))).toEqual([third, first])
})
