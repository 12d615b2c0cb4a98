import type { Page } from '@playwright/test'
import { Resvg } from '@resvg/resvg-js'
import { expect, test } from './journey'

const MEDIA_STORE = '/paas/s3/object/kelpa-downloads'

const COLOURS = { red: [255, 0, 0], lime: [0, 255, 0], blue: [0, 0, 255], white: [255, 255, 255] }

/** Red above on the left, lime on the right; blue and white below. */
const fourColours = new Resvg(
  `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="800">
    <path fill="red" d="M0 0h300v400H0z"/><path fill="lime" d="M300 0h300v400H300z"/>
    <path fill="blue" d="M0 400h300v400H0z"/><path fill="white" d="M300 400h300v400H300z"/>
  </svg>`,
)
  .render()
  .asPng()

/** Opens the crop screen as the page's editor does, and waits until it has come to rest. */
async function cropForPage(page: Page, type: number) {
  await page.evaluate(
    async ([type, picture]) => {
      const uri = URL.createObjectURL(await (await fetch(`data:image/png;base64,${picture}`)).blob())
      const onResult = (_: string, address: string) => document.body.setAttribute('data-result', address)
      window.kelpaTest.open('PostUpdateStyle2', { uri, type, onResult })
    },
    [type, fourColours.toString('base64')] as const,
  )
  await page.getByRole('button', { name: 'Save' }).tap({ trial: true })
}

const result = (page: Page) => page.locator('body').getAttribute('data-result')

/** The proportions of an uploaded picture, and the colours of its four corners. */
const look = (page: Page, address: string) =>
  page.evaluate(async address => {
    const picture = await createImageBitmap(await (await fetch(address)).blob())
    const { width, height } = picture
    const canvas = new OffscreenCanvas(width, height).getContext('2d')
    canvas?.drawImage(picture, 0, 0)
    const corner = (x: number, y: number) => [...(canvas?.getImageData(x, y, 1, 1).data ?? [])].slice(0, 3)
    const [right, bottom] = [width - 2, height - 2]
    return {
      ratio: width / height,
      corners: [corner(1, 1), corner(right, 1), corner(1, bottom), corner(right, bottom)],
    }
  }, address)

test('the page gets what stands in the frame, moved and zoomed', async ({ app, page }) => {
  await app.signIn('ana@example.com')
  await cropForPage(page, 10)
  const save = page.getByRole('button', { name: 'Save' })
  const picture = page.locator('img[src^="blob:"]')
  await expect(picture).toHaveCSS('opacity', '1')
  await page.mouse.move(195, 400)
  await page.mouse.down()
  await page.mouse.move(195, 800, { steps: 8 })
  await page.mouse.up()
  await save.tap()
  await expect.poll(() => result(page)).toBeTruthy()
  const { red, lime, white } = COLOURS
  const header = await look(page, `${await result(page)}`)
  expect(header.corners).toEqual([red, lime, red, lime])
  expect(header.ratio).toBeCloseTo(680 / 148, 1)

  await cropForPage(page, 22)
  await expect(picture).toHaveCSS('opacity', '1')
  await page.mouse.move(350, 500)
  for (const _ of [1, 2, 3, 4, 5]) await page.mouse.wheel(0, -300)
  const before = await result(page)
  await save.tap()
  await expect.poll(() => result(page)).not.toBe(before)
  expect((await look(page, `${await result(page)}`)).corners).toEqual([white, white, white, white])
})

test('a picture whose upload fails can be sent again, and one that was left reaches nobody', async ({
  app,
  page,
  world,
}) => {
  await app.signIn('ana@example.com')
  await cropForPage(page, 20)
  const save = page.getByRole('button', { name: 'Save' })
  await world.fault({ path: MEDIA_STORE, status: 413 })
  await save.tap()
  await expect.poll(() => world.requests(MEDIA_STORE)).toHaveLength(1)
  await expect(save).toBeEnabled()

  await world.fault({ path: MEDIA_STORE, hang: true })
  const stopped = page.waitForEvent('requestfailed')
  await save.tap()
  await expect.poll(() => world.requests(MEDIA_STORE)).toHaveLength(2)
  await page.getByRole('button', { name: 'Cancel' }).tap()
  await page.getByRole('button', { name: 'Sure' }).tap()
  expect((await stopped).url()).toContain(MEDIA_STORE)
  expect(await result(page)).toBeNull()

  await app.openScreen('BootcampList')
  await cropForPage(page, 20)
  await world.fault({ path: MEDIA_STORE, delayMs: 1500 })
  await save.tap()
  await page.getByRole('button', { name: 'Cancel' }).tap()
  await expect.poll(() => result(page)).toBeTruthy()
  await expect(page.getByRole('heading', { name: 'KELPA Bootcamp' })).toBeVisible()
  await expect(page.getByText('Leaving?')).toBeHidden() // it went with its screen
})
