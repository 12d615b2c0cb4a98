import { readdirSync, readFileSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import { compress } from './compress'
import { exportApp } from './exportApp'
import { speedUpStart } from './speedUpStart'

/** The release builds: the web app and the bundles of both phones. */
export async function build() {
  exportApp('dist/web', ['web'])
  speedUpStart('dist/web')
  await compress('dist/web')
  exportApp('dist/phones', ['android', 'ios'])
  for (const folder of ['dist/web', 'dist/phones']) refuseTestControls(folder)
}

/** Whoever can call these could open any screen with any data. */
function refuseTestControls(folder: string) {
  const withControls = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map(name => join(folder, name))
    .find(file => /\.(js|hbc)$/.test(file) && readFileSync(file).includes('kelpaTest'))
  if (!withControls) return
  rmSync(folder, { recursive: true })
  throw new Error(`${withControls} holds the test controls, which a release must not.`)
}
