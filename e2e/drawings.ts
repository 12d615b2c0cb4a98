import type { Page } from '@playwright/test'

declare global {
  interface Window {
    /** How often React has drawn something. */
    drawings: number
  }
}

/** Call it before the app opens. Returns how to ask for the number. */
export async function countDrawings(page: Page) {
  await page.addInitScript(() => {
    window.drawings = 0
    const onCommitFiberRoot = () => window.drawings++
    const hook = { supportsFiber: true, inject: () => 1, onCommitFiberRoot, onCommitFiberUnmount() {} }
    Object.assign(window, { __REACT_DEVTOOLS_GLOBAL_HOOK__: hook })
  })
  return () => page.evaluate(() => window.drawings)
}
