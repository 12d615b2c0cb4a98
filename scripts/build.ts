import { readdirSync, readFileSync, rmSync } from 'node:fs'
import { setPriority } from 'node:os'
import { join } from 'node:path'
import { compress } from './compress'
import { exportApp } from './exportApp'
import { speedUpStart } from './speedUpStart'

const releases = {
  async web() {
    exportApp('dist/web', ['web'])
    speedUpStart('dist/web')
    await compress('dist/web')
  },
  async phones() {
    setPriority(4) // Beside the tests it has time: their journeys end last.
    exportApp('dist/phones', ['android', 'ios'])
  },
}

/** The release builds: the web app and the bundles of both phones, or only what is named, as in `npm run build web`. */
export async function build() {
  const named = process.argv.slice(2)
  for (const name of named.length ? named : Object.keys(releases)) {
    const make = releases[name as keyof typeof releases]
    if (!make) throw new Error(`There is no release "${name}", only ${Object.keys(releases).join(' and ')}.`)
    await make()
    refuseTestControls(`dist/${name}`)
  }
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
