import { readdirSync, readFileSync, statSync } from 'node:fs'
import { join } from 'node:path'

export const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`

/** What a browser loads before the first screen. */
export function firstScripts(buildDir: string) {
  const page = readFileSync(join(buildDir, 'index.html'), 'utf8')
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, address]) =>
    readFileSync(join(buildDir, `${address}`)),
  )
  return Buffer.concat(scripts)
}

export function phoneBundle(buildDir: string, platform: 'android' | 'ios') {
  const folder = join(buildDir, '_expo/static/js', platform)
  const [bundle] = readdirSync(folder)
  return megabytes(statSync(join(folder, `${bundle}`)).size)
}
