import type { Browser, CDPSession, Disposable, Page } from '@playwright/test'
import { EMPTY_PAGE, goTo } from './phone'

interface SharedPage {
  page: Page
  devTools: CDPSession
  /** What journeys have had it run before the app. */
  scripts: Disposable[]
  /** The names in the window of a page without scripts. */
  globals: string
}

/**
 * The one page of all journeys in a process, handed to each as new. A browser loads and compiles the app for every
 * new page, which took longer than many a journey; in a page that stays, it starts in a third of the time.
 */
export function pageForAll(browser: Browser, address: string, isUnseen: boolean) {
  let shared: SharedPage | undefined

  async function replace(): Promise<SharedPage> {
    await shared?.page.context().close()
    const context = await browser.newContext({ timezoneId: undefined }) // each journey chooses its own
    const page = await context.newPage()
    if (isUnseen) await leaveUndrawn(page)
    const scripts: Disposable[] = []
    const addInitScript = page.addInitScript.bind(page)
    page.addInitScript = async (...script) => {
      const added = await addInitScript(...script)
      scripts.push(added)
      return added
    }
    await page.goto(EMPTY_PAGE)
    const globals = await page.evaluate(namesInWindow)
    return { page, devTools: await context.newCDPSession(page), scripts, globals }
  }

  /** Closes the app and forgets all that the last journey has left. Tells whether the page is like a new one. */
  async function clean({ page, devTools, scripts, globals }: SharedPage) {
    const context = page.context()
    for (const other of context.pages()) if (other !== page) await other.close()
    for (const event of EVENTS) page.removeAllListeners(event)
    await page.unrouteAll({ behavior: 'ignoreErrors' })
    await context.setOffline(false)
    await context.clearPermissions()
    for (const script of scripts.splice(0)) await script.dispose()
    await page.evaluate(() => window.stop()) // requests that hang would hold up the next page
    await goTo(page, EMPTY_PAGE)
    await page.evaluate(() => sessionStorage.clear())
    await devTools.send('Storage.clearDataForOrigin', { origin: address, storageTypes: 'all' })
    await devTools.send('Page.resetNavigationHistory')
    // A clock that a journey has set stays for good.
    return (await page.evaluate(namesInWindow)) === globals
  }

  return async (timezoneId = '') => {
    const isLikeNew = shared && (await clean(shared))
    if (!shared || !isLikeNew) shared = await replace()
    await shared.devTools.send('Emulation.setTimezoneOverride', { timezoneId })
    return shared.page
  }
}

/** Everything works and counts as visible, but the browser saves itself the drawing, a seventh of a journey's work. */
async function leaveUndrawn(page: Page) {
  await page.addInitScript(() => {
    const sheet = new CSSStyleSheet()
    sheet.replaceSync('html { opacity: 0 }')
    document.adoptedStyleSheets.push(sheet)
  })
  const screenshot = page.screenshot.bind(page)
  page.screenshot = options => screenshot({ style: 'html { opacity: 1 !important }', ...options })
}

const EVENTS = ['console', 'dialog', 'filechooser', 'pageerror', 'request', 'requestfailed', 'requestfinished'] as const

const namesInWindow = () => Object.getOwnPropertyNames(window).sort().join()
