import type { Browser, Page } from '@playwright/test'
import { phoneWith } from '../../e2e/phone'
import { type World, worldOf } from '../../e2e/services'
import { HERE } from '../../server/http/addresses'
import { startWorld } from '../../server/startWorld'
import { asFastAsAPhone } from './asFastAsAPhone'

/** Units per frame: a quick flick of the finger. */
const SPEED = 100
/** A frame that took longer than the screen shows one, less what the browser's clock rounds. */
const LATE = 17.5

const fromGallery = (list: string) => async (page: Page, world: World) => {
  await phoneWith(page, world).open()
  await page.evaluate(() => {
    window.kelpaTest.push({ title: 'Gallery', body: 'Lists', messageId: '1', routerName: 'HomeStack' })
  })
  await page.getByRole('button', { name: list, exact: true }).click()
}

/** The first 2,000 records as the services answer them, with addresses under which their pictures load. */
const answered = <Row>(records: Row[], page: Page): Row[] =>
  JSON.parse(JSON.stringify(records.slice(0, 2000)).replaceAll(HERE, new URL(page.url()).origin))

async function openFeed(page: Page, world: World) {
  await world.reset('full')
  await phoneWith(page, world).open()
  await page.getByRole('tab', { name: 'Products' }).click()
  await page.getByText('Explore Your Interests').waitFor()
  await page.evaluate(
    data => {
      window.kelpaTest.store.dispatch({ type: 'Product/setProductList', payload: { data, pagination: {} } })
    },
    answered(
      Object.values(world.records.products).map(({ product }) => product),
      page,
    ),
  )
}

async function openShop(page: Page, world: World) {
  await world.reset('full')
  await phoneWith(page, world).signIn('ana@example.com')
  await page.getByRole('button', { name: 'Edit Bio' }).click()
  await page.getByText('My newsletter').waitFor()
  await page.evaluate(
    data => {
      window.kelpaTest.store.dispatch({ type: 'Post/setPostList', payload: { data } })
    },
    answered(world.records.accounts['u-ana']?.feed ?? [], page),
  )
}

const LISTS = {
  'Empty boxes': fromGallery('Empty boxes'),
  'Masonry list': fromGallery('Masonry list'),
  "Store's feed": openFeed,
  "Creator's shop": openShop,
}

export const longLists = Object.keys(LISTS) as (keyof typeof LISTS)[]

/** Scrolls a list of 2,000 entries from top to bottom: how many frames come late, and the memory it then holds. */
export async function scrollFrames(browser: Browser, buildDir: string, list: keyof typeof LISTS) {
  const services = await startWorld({ buildDir })
  const page = await browser.newPage({ baseURL: services.address, viewport: { width: 390, height: 844 } })
  const session = await page.context().newCDPSession(page)
  await LISTS[list](page, worldOf(services))
  await page.mouse.move(0, 0)
  await page.waitForTimeout(1000)
  // What handing over the records has left behind is not the app's.
  await session.send('HeapProfiler.collectGarbage')

  await asFastAsAPhone(page)
  const times = await page.evaluate(scrollDown, SPEED)
  await session.send('HeapProfiler.collectGarbage')
  const { usedSize } = await session.send('Runtime.getHeapUsage')
  await page.close()
  await services.close()
  return {
    late: `${Math.round((100 * times.filter(time => time > LATE).length) / times.length)} %`,
    memory: `${Math.round(usedSize / 1e6)} MB`,
  }
}

/** Runs in the page. Gives the milliseconds of each frame. */
async function scrollDown(speed: number) {
  const tall = [...document.querySelectorAll('div')].filter(
    ({ scrollHeight, clientHeight }) => scrollHeight > 20 * clientHeight && clientHeight > 0,
  )
  const list = tall.find(element => getComputedStyle(element).overflowY === 'auto')
  if (!list) throw new Error('No long list is open.')

  const times: number[] = []
  let last = performance.now()
  while (list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
    list.scrollTop += speed
    const now = await new Promise<number>(requestAnimationFrame)
    times.push(now - last)
    last = now
  }
  return times
}
