import { readdirSync, readFileSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'

const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`

/** What a browser loads before the first screen. */
export function firstScripts(buildDir: string) {
  const page = readFileSync(join(buildDir, 'index.html'), 'utf8')
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, address]) =>
    readFileSync(join(buildDir, `${address}`)),
  )
  const code = Buffer.concat(scripts)
  return `${megabytes(code.length)}, ${megabytes(gzipSync(code).length)} compressed`
}

export function phoneBundle(buildDir: string, platform: 'android' | 'ios') {
  const folder = join(buildDir, '_expo/static/js', platform)
  const [bundle] = readdirSync(folder)
  return megabytes(statSync(join(folder, `${bundle}`)).size)
}
