import type { Browser, Page } from '@playwright/test'

/** What a phone of the middle class reaches in the measure that browsers' developer tools choose a slowdown by. */
const PHONE = 1000
/** Some seconds in all: a computer that others use too is now and then half as fast. */
const ROUNDS = 40

let slowdown: Promise<number> | undefined

/** Slows a page down to a phone, however fast the computer is: times of one can be held against those of another. */
export async function asFastAsAPhone(page: Page) {
  slowdown ??= measureSlowdown(page.context().browser() as Browser)
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: await slowdown })
}

async function measureSlowdown(browser: Browser) {
  const page = await browser.newPage()
  const session = await page.context().newCDPSession(page)
  const full = (await topSpeed(page)) / PHONE
  await session.send('Emulation.setCPUThrottlingRate', { rate: full })
  // A page that is slowed down loses a little more than its share.
  const rate = (full * (await topSpeed(page))) / PHONE
  await page.close()
  if (rate < 1) throw new Error('This computer is too slow, or too busy, to measure what a phone does.')
  console.log(`This computer is ${rate.toFixed(1)} × as fast as the phone that it is slowed down to.`)
  return rate
}

async function topSpeed(page: Page) {
  const speeds: number[] = []
  for (let round = 0; round < ROUNDS; round++) speeds.push(await page.evaluate(speed))
  return Math.max(...speeds)
}

/** Runs in the page: how often it builds a text and copies a list. */
function speed() {
  const from = Array.from({ length: 100_000 }, (_, index) => index)
  const to = [...from]
  const rounds = [
    () => {
      let text = ''
      for (let length = 0; length < 10_000; length++) text += 'a'
      return text.length
    },
    () => {
      for (let index = 0; index < from.length; index++) to[index] = from[index] as number
      return to.length
    },
  ].map(work => {
    const start = performance.now()
    let count = 0
    while (performance.now() - start < 100) count += work() > 0 ? 1 : 0
    return count / (performance.now() - start)
  })
  return (100 * rounds.reduce((sum, each) => sum + each, 0)) / rounds.length
}
