import type { Browser } from '@playwright/test'
import { startWorld } from '../../server/startWorld'
import { median } from './median'

const RUNS = 5
const SLOWDOWN = 4
/** A phone's line in the country: 1.6 Mbit/s, and 150 ms until an answer comes. */
const LINE = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 93_750 }

/** Milliseconds from opening the built app as a guest until the largest picture of Home stands. */
export async function firstPicture(browser: Browser, buildDir: string) {
  const { address, close } = await startWorld({ buildDir })
  const times = []
  for (let run = 0; run < RUNS; run++) {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
    const session = await page.context().newCDPSession(page)
    await session.send('Network.emulateNetworkConditions', LINE)
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
    await page.goto(address, { waitUntil: 'commit' })
    times.push(await page.evaluate(largestPicture))
    await page.close()
  }
  await close()
  return median(times)
}

/** Runs in the page. */
const largestPicture = () =>
  new Promise<number>(resolve => {
    new PerformanceObserver(list => {
      const seen = list.getEntries() as LargestContentfulPaint[]
      const picture = seen.find(({ element }) => element?.matches('img'))
      if (picture) resolve(picture.startTime)
    }).observe({ type: 'largest-contentful-paint', buffered: true })
  })
