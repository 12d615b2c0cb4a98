import type { Browser } from '@playwright/test'
import { startWorld } from '../../server/startWorld'
import { asFastAsAPhone } from './asFastAsAPhone'
import { undisturbed } from './undisturbed'

const RUNS = 11

/** Milliseconds from opening each built app for the first time until its Home tab stands on the screen. */
export async function startTimes(browser: Browser, buildDirs: string[]) {
  const apps = await Promise.all(
    buildDirs.map(async buildDir => ({ ...(await startWorld({ buildDir })), times: [] as number[] })),
  )
  // In turns, so that whatever else the computer does slows them alike.
  for (let run = 0; run < RUNS; run++) {
    for (const { address, times } of apps) times.push(await timeOneStart(browser, address))
  }
  for (const { close } of apps) await close()
  return apps.map(({ times }) => undisturbed(times))
}

async function timeOneStart(browser: Browser, address: string) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  await asFastAsAPhone(page)
  await page.goto(address, { waitUntil: 'commit' })
  const time = await page.waitForFunction(
    () => document.querySelector('[role=tablist]')?.textContent?.includes('Retailers') && performance.now(),
  )
  const milliseconds = Number(await time.jsonValue())
  await page.close()
  return milliseconds
}
