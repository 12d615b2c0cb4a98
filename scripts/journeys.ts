import { spawnSync } from 'node:child_process'
import { buildForTests } from './buildForTests'
import { findBrowser } from './findBrowser'

/** Walks through the app in a browser. Takes Playwright's options, as in `npm run journeys -- e2e/start.spec.ts`. */
export async function journeys() {
  process.env.BUILD_DIR = buildForTests()
  process.env.CHROMIUM_PATH = await findBrowser()
  const { status } = spawnSync(
    process.execPath,
    [require.resolve('@playwright/test/cli'), 'test', ...process.argv.slice(2)],
    { stdio: 'inherit' },
  )
  process.exitCode = status ?? 1
}
