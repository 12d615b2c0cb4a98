const importModule = require('expo/src/async-require/asyncRequireModule')
const { newRelease } = require('./newRelease')

declare const __loadBundleAsync: (address: string) => Promise<void>

let sharedCode: Promise<unknown> | undefined

/** What several lazy parts use stands in scripts of its own, which the first of them fetches. */
async function fetchSharedCode() {
  const links = document.querySelectorAll<HTMLLinkElement>('link[rel=shared-code]')
  sharedCode ??= Promise.all([...links].map(({ href }) => __loadBundleAsync(href)))
  await sharedCode.catch(error => {
    sharedCode = undefined // the next import tries again
    throw error
  })
}

/** A host that has a newer release may have dropped the code of the one that is still open here. */
async function isReplaced() {
  // Until then the creator sees a loading sign, without a way to try again.
  const page = await fetch('/', { cache: 'no-store', signal: AbortSignal.timeout(5000) })
  const text = await page.text()
  // A host or a browser's extension may have put others beside the app's own.
  const scripts = [...document.querySelectorAll('script[defer][src^="/_expo/"]')]
  const isThere = (script: Element) => text.includes(script.getAttribute('src') ?? '')
  return page.ok && !scripts.every(isThere)
}

/** Runs each `import()` of the app in a browser. */
module.exports = async (...module: unknown[]) => {
  try {
    await fetchSharedCode()
    return await importModule(...module)
  } catch (error) {
    newRelease.isOut = await isReplaced().catch(() => false) // there is no connection
    throw error
  }
}
