import { readFileSync } from 'node:fs'
import type { Frame, Page } from '@playwright/test'
import type axe from 'axe-core'

declare global {
  interface Window {
    axe: typeof axe
  }
}

const library = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8')

/** What keeps people out of a page: those who can't see it well, or not use a finger. */
export async function findBarriers(page: Page) {
  // Each frame tells the page what it has found.
  await Promise.all(page.frames().map(addLibrary))
  const { violations } = await page.evaluate(async () => {
    const { style } = document.documentElement
    style.opacity = '1' // what isn't drawn has no contrast
    const found = await window.axe.run({ resultTypes: ['violations'] })
    style.opacity = ''
    return found
  })
  const barriers = violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ help, nodes }) =>
      nodes.map(({ target, any }) => ({ help, part: String(target), why: any[0]?.message })),
    )
  for (const barrier of barriers) {
    const text = page.locator(barrier.part).first().innerText({ timeout: 1000 })
    barrier.part += ` (${await text.catch(() => 'gone meanwhile')})`
  }
  return barriers
}

async function addLibrary(frame: Frame) {
  try {
    if (await frame.evaluate(() => !window.axe)) await frame.evaluate(library)
  } catch (error) {
    if (!frame.isDetached()) throw error
  }
}
