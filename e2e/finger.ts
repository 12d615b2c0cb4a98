import type { Locator, Page } from '@playwright/test'

interface Point {
  x: number
  y: number
}

/** A finger on the screen of a phone: `const finger = await touch(page, {x, y}); await finger.moveTo({x, y}); await finger.lift()`. */
export async function touch(page: Page, start: Point) {
  const session = await page.context().newCDPSession(page)
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', points: Point[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: points })
  let at = start
  await send('touchStart', [at])

  return {
    /** Not faster than a hand. */
    async moveTo(goal: Point) {
      const steps = 12
      const from = at
      for (let step = 1; step <= steps; step++) {
        const way = step / steps
        at = { x: from.x + (goal.x - from.x) * way, y: from.y + (goal.y - from.y) * way }
        await send('touchMove', [at])
        await page.waitForTimeout(16)
      }
    },
    /** Takes the moment that a hand needs before it can touch again. */
    async lift() {
      await send('touchEnd', [])
      await session.detach()
      await page.waitForTimeout(300)
    },
  }
}

/** Two quick taps on one place, whatever lies there by the second. */
export async function tapTwice(page: Page, target: Locator) {
  await target.tap({ trial: true })
  const { x, y, width, height } = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 }
  for (let tap = 1; tap <= 2; tap++) {
    await page.touchscreen.tap(x + width / 2, y + height / 2)
    await page.waitForTimeout(200)
  }
}
