import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { chosenSettings } from '../settings'
import { exportApp } from './exportApp'
import { speedUpStart } from './speedUpStart'

const sources = [
  'src',
  'public',
  'index.ts',
  'settings.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'scripts/speedUpStart.ts',
  'scripts/translation',
]

/** The folder of the web app with the controls for tests; built anew when a source has changed. */
export function buildForTests() {
  const folder = resolve(process.env.BUILD_DIR ?? 'dist/web-test')
  const stamp = join(folder, '.sources')
  const wanted = fingerprint([...sources, 'package-lock.json'])
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return folder

  exportApp(folder, ['web'], { TEST_BUILD: 'true' })
  speedUpStart(folder)
  writeFileSync(stamp, wanted)
  return folder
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
  return hash.update(JSON.stringify(chosenSettings())).digest('hex')
}
