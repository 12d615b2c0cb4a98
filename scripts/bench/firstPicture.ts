import type { Browser } from '@playwright/test'
import { startWorld } from '../../server/startWorld'
import { asFastAsAPhone } from './asFastAsAPhone'
import { undisturbed } from './undisturbed'

const RUNS = 5
/** A phone's line in the country: 1.6 Mbit/s, and 150 ms until an answer comes. */
const LINE = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 93_750 }

/** Milliseconds from opening the built app as a guest until the first picture of Home from the services stands. */
export async function firstPicture(browser: Browser, buildDir: string) {
  const { address, close } = await startWorld({ buildDir })
  const times = []
  for (let run = 0; run < RUNS; run++) {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
    const session = await page.context().newCDPSession(page)
    await session.send('Network.emulateNetworkConditions', LINE)
    await asFastAsAPhone(page)
    await page.goto(address, { waitUntil: 'commit' })
    times.push(await page.evaluate(lessonStands))
    await page.close()
  }
  await close()
  return undisturbed(times)
}

/** Runs in the page. The app's own pictures come sooner. */
async function lessonStands() {
  while (!document.querySelector<HTMLImageElement>('[aria-label="Lesson 1"] img')?.naturalWidth) {
    await new Promise(requestAnimationFrame)
  }
  return performance.now()
}
