import { resolve } from 'node:path'
import { chromium } from '@playwright/test'
import { startTime } from './bench/startTime'
import { findBrowser } from './findBrowser'

export async function bench() {
  const browser = await chromium.launch({ executablePath: await findBrowser() })
  try {
    console.log('floor', await startTime(browser, resolve('dist/empty')))
    console.log('app', await startTime(browser, resolve('dist/web')))
    console.log('floor', await startTime(browser, resolve('dist/empty')))
    console.log('app', await startTime(browser, resolve('dist/web')))
  } finally {
    await browser.close()
  }
}
