import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { chromium } from '@playwright/test'

/** A Chromium: the one that CHROMIUM_PATH names, else the machine's own, else the one among our packages. */
export async function findBrowser() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH

  const folders = `${process.env.PATH}`.split(delimiter)
  const onPath = ['chromium', 'google-chrome', 'google-chrome-stable']
    .flatMap(name => folders.map(folder => join(folder, name)))
    .find(existsSync)
  return onPath ?? (await installed('chrome')) ?? (await installed('msedge')) ?? unpackBrowser()
}

/** Where a Mac or Windows keeps it: Playwright knows. */
async function installed(channel: string) {
  try {
    const browser = await chromium.launchServer({ channel })
    const path = browser.process().spawnfile
    await browser.close()
    return path
  } catch {
    return undefined
  }
}

async function unpackBrowser() {
  if (process.platform !== 'linux' || process.arch !== 'x64') {
    throw new Error('The tests need a browser: install Chrome or Edge, or name a Chromium in CHROMIUM_PATH.')
  }
  // Told to be on this kind of machine, the package also unpacks the system's libraries that a browser needs.
  process.env.AWS_LAMBDA_JS_RUNTIME = 'nodejs20.x'
  const { default: packed } = await import('@sparticuz/chromium')
  return packed.executablePath()
}
