import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { check, countTests } from './check'

/** All that has to hold before a change lands. The last line says how many checks passed and failed. */
export async function testAll() {
  const translations = mkdtempSync(join(tmpdir(), 'kelpa-'))
  process.env.SHARED_TRANSLATIONS = translations

  const testBuild = check('Test build', 'node scripts/run.js buildForTests')
  const phones = check('Both phones', 'npm run phones', countTests)
  const tallies = await Promise.all([
    testBuild,
    testBuild.then(() => check('Journeys', 'node scripts/run.js journeys', countTests)),
    check('Types', 'tsc --noEmit'),
    check('Lint', 'biome check .'),
    phones,
    // These take over what the runs before them have translated.
    phones.then(() => check('Unit tests', 'jest', countTests)),
    check('Release for phones', 'node scripts/run.js build phones'),
    testBuild.then(() => check('Release for browsers', 'node scripts/run.js build web')),
  ])
  tallies.push(await check('First scripts', 'node scripts/run.js checkFirstScripts'))
  rmSync(translations, { recursive: true })

  const { passed, failed } = tallies.reduce((sum, tally) => ({
    passed: sum.passed + tally.passed,
    failed: sum.failed + tally.failed,
  }))
  console.log(`${passed} passed, ${failed} failed`)
  process.exitCode = failed ? 1 : 0
}
