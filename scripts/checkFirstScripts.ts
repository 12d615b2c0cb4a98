import { firstScripts, megabytes } from './bench/bundleSizes'

const LIMIT = 1_500_000

/** Refuses a web build that makes creators wait for code that the first screen doesn't need. */
export function checkFirstScripts() {
  const size = firstScripts('dist/web').length
  if (size <= LIMIT) return
  throw new Error(
    `A browser loads ${megabytes(size)} of scripts before the first screen, ${megabytes(LIMIT)} is the limit. ` +
      'Import lazily what Home does not show at once: screens with `lazyScreen`, pieces with `lazyPart`, libraries with `import()`.',
  )
}
