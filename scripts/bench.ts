import { resolve } from 'node:path'
import { chromium } from '@playwright/test'
import { scrollFrames } from './bench/scrollFrames'
import { startTime } from './bench/startTime'
import { buildForTests } from './buildForTests'
import { findBrowser } from './findBrowser'

export async function bench() {
  const browser = await chromium.launch({ executablePath: await findBrowser() })
  try {
    console.log('floor', await startTime(browser, resolve('dist/empty')))
    console.log('app', await startTime(browser, resolve('dist/web')))
    console.log('floor', await startTime(browser, resolve('dist/empty')))
    console.log('app', await startTime(browser, resolve('dist/web')))

    const testBuild = buildForTests()
    for (const list of ['Empty boxes', 'Masonry list'] as const) {
      console.log(list, await scrollFrames(browser, testBuild, list))
    }
  } finally {
    await browser.close()
  }
}
