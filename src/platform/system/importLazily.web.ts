const importModule = require('expo/src/async-require/asyncRequireModule')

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

/** Runs each `import()` of the app in a browser. */
module.exports = (...module: unknown[]) => fetchSharedCode().then(() => importModule(...module))
