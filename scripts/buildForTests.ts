import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { type SettingName, settings } from '../settings'
import { exportApp } from './exportApp'

const sources = ['src', 'public', 'index.ts', 'settings.ts', 'app.config.ts', 'babel.config.js', 'metro.config.js']

/** Builds the web app with the controls for tests into a folder, unless it holds a build of the same sources. */
export function buildForTests(folder: string) {
  const stamp = join(folder, '.sources')
  const wanted = fingerprint([...sources, 'package-lock.json'])
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return

  exportApp(folder, ['web'], { TEST_BUILD: 'true' })
  writeFileSync(stamp, wanted)
}

/** Changes with any source, package or setting that ends up in the build. */
function fingerprint(paths: string[]) {
  const hash = createHash('sha1')
  const add = (path: string) => {
    if (statSync(path).isDirectory()) {
      for (const name of readdirSync(path).sort()) add(join(path, name))
    } else if (!path.includes('.test.')) {
      hash.update(path).update(readFileSync(path))
    }
  }

  for (const path of paths) add(path)
  for (const name of Object.keys(settings) as SettingName[]) hash.update(`${name}=${process.env[name] ?? ''};`)
  return hash.digest('hex')
}
