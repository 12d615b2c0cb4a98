import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

/** A Chromium: the one that CHROMIUM_PATH names, else the machine's own, else the one among our packages. */
export async function findBrowser() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH

  const folders = `${process.env.PATH}`.split(delimiter)
  const installed = ['chromium', 'google-chrome', 'google-chrome-stable']
    .flatMap(name => folders.map(folder => join(folder, name)))
    .find(existsSync)
  return installed ?? unpackBrowser()
}

async function unpackBrowser() {
  // Told to be on this kind of machine, the package also unpacks the system's libraries that a browser needs.
  process.env.AWS_LAMBDA_JS_RUNTIME = 'nodejs20.x'
  const { default: chromium } = await import('@sparticuz/chromium')
  return chromium.executablePath()
}
