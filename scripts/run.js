// `node scripts/run.js NAME` calls the function NAME of the script NAME.ts.
// It works right after a clone: packages that are missing are installed first.

// Packages need it. The syntax below stays plain, so that old Nodes get as far as this sentence.
if (!process.features.require_module) {
  console.error(`KELPA needs Node 20.19.4 or newer (of Node 22: 22.13), and this is Node ${process.versions.node}.`)
  process.exit(1)
}

const { execSync } = require('node:child_process')
const { existsSync, readFileSync } = require('node:fs')
const { delimiter, join } = require('node:path')

process.chdir(join(__dirname, '..'))
if (packagesAreMissing()) {
  console.log('Installing packages…')
  execSync('npm ci --include=dev --no-audit --no-fund', { stdio: 'inherit' })
}

// Whoever ends npm means this too, but npm hands the signal to its shell alone.
const parent = process.ppid
setInterval(() => process.ppid !== parent && process.kill(process.pid, 'SIGTERM'), 500).unref()

// Scripts call the packages' commands by name.
process.env.PATH = [join(process.cwd(), 'node_modules/.bin'), process.env.PATH].join(delimiter)
require('tsx/cjs')
const [name] = process.argv.splice(2, 1)
void run(require(`./${name}.ts`)[name])

/** Whether `node_modules` lacks a package, or holds another version than the lock file names. */
function packagesAreMissing() {
  const installedList = 'node_modules/.package-lock.json'
  if (!existsSync(installedList)) return true
  const packagesIn = file => JSON.parse(readFileSync(file, 'utf8')).packages
  const installed = packagesIn(installedList)
  return Object.entries(packagesIn('package-lock.json')).some(
    // Optional ones may be made for other systems.
    ([path, { version, optional }]) =>
      path !== '' && !optional && !(path in installed && installed[path].version === version),
  )
}

async function run(script) {
  try {
    await script()
  } catch (error) {
    console.error(error.message)
    process.exitCode = 1
  }
}
