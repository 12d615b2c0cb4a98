import type { Browser } from '@playwright/test'
import { startWorld } from '../../server/startWorld'
import { median } from './median'

const RUNS = 9
const SLOWDOWN = 4

/** Milliseconds from opening a built app for the first time until the Home tab stands on the screen. */
export async function startTime(browser: Browser, buildDir: string) {
  const { address, close } = await startWorld({ buildDir })
  const times: number[] = []
  for (let run = 0; run < RUNS; run++) times.push(await timeOneStart(browser, address))
  await close()
  return median(times)
}

async function timeOneStart(browser: Browser, address: string) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  await page.goto(address, { waitUntil: 'commit' })
  const time = await page.waitForFunction(
    () => document.evaluate('//*[text()="Retailers"]', document).iterateNext() && performance.now(),
  )
  const milliseconds = await time.jsonValue()
  await page.close()
  return Number(milliseconds)
}
