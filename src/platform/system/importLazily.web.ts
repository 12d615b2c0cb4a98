const importModule = require('expo/src/async-require/asyncRequireModule')

declare const __loadBundleAsync: (address: string) => Promise<void>

let sharedCode: Promise<void> | undefined

/** What several lazy parts use stands in a script of its own, which the first of them fetches. */
async function fetchSharedCode() {
  const link = document.querySelector<HTMLLinkElement>('link[rel=shared-code]')
  if (!link) return
  sharedCode ??= __loadBundleAsync(link.href)
  await sharedCode.catch(error => {
    sharedCode = undefined // the next import tries again
    throw error
  })
}

/** Runs each `import()` of the app in a browser. */
module.exports = (...module: unknown[]) => fetchSharedCode().then(() => importModule(...module))
