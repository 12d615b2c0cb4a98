import type { Page } from '@playwright/test'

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
      await page.waitForTimeout(300)
    },
  }
}
