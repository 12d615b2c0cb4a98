import type { Browser, Page } from '@playwright/test'
import { EMPTY_PAGE, goTo } from './phone'

interface SharedPage {
  page: Page
  timezoneId?: string
  /** The names in the window of a page without scripts. */
  globals: string
}

/**
 * The one page of all journeys in a process, handed to each as new. A browser loads and compiles the app for every
 * new page, which took longer than many a journey; in a page that stays, it starts in a third of the time.
 */
export function pageForAll(browser: Browser, address: string) {
  let shared: SharedPage | undefined

  async function replace(timezoneId?: string): Promise<SharedPage> {
    await shared?.page.context().close()
    const page = await (await browser.newContext()).newPage()
    await page.goto(EMPTY_PAGE)
    return { page, timezoneId, globals: await page.evaluate(namesInWindow) }
  }

  /** Closes the app and forgets all that the last journey has left. Tells whether the page is like a new one. */
  async function clean({ page, globals }: SharedPage) {
    const context = page.context()
    for (const other of context.pages()) if (other !== page) await other.close()
    for (const event of EVENTS) page.removeAllListeners(event)
    await page.unrouteAll({ behavior: 'ignoreErrors' })
    await context.setOffline(false)
    await context.clearPermissions()
    await page.evaluate(() => window.stop()) // requests that hang would hold up the next page
    await goTo(page, EMPTY_PAGE)
    await page.evaluate(() => sessionStorage.clear())

    const session = await context.newCDPSession(page)
    await session.send('Storage.clearDataForOrigin', { origin: address, storageTypes: 'all' })
    await session.send('Page.resetNavigationHistory')
    await session.detach()
    // Clocks and scripts that a journey has set up stay for good.
    return (await page.evaluate(namesInWindow)) === globals
  }

  return async (timezoneId?: string) => {
    const isLikeNew = shared && shared.timezoneId === timezoneId && (await clean(shared))
    if (!shared || !isLikeNew) shared = await replace(timezoneId)
    return shared.page
  }
}

const EVENTS = ['console', 'dialog', 'filechooser', 'pageerror', 'request', 'requestfailed', 'requestfinished'] as const

const namesInWindow = () => Object.getOwnPropertyNames(window).sort().join()
