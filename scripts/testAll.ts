import { check, countTests } from './check'

/** All that has to hold before a change lands. The last line says how many checks passed and failed. */
export async function testAll() {
  const tallies = await Promise.all([
    check('Types', 'npx tsc --noEmit'),
    check('Lint', 'npx biome check .'),
    check('Unit tests', 'npx jest', countTests),
    check('Both phones', 'npm run phones', countTests),
    check('Release builds', 'node scripts/run.js build'),
    check('Test build', 'node scripts/run.js buildForTests'),
  ])
  tallies.push(await check('First scripts', 'node scripts/run.js checkFirstScripts'))
  // Not beside the builds: what is slow for a creator should fail here only when it is the app's fault.
  tallies.push(await check('Journeys', 'node scripts/run.js journeys', countTests))

  const { passed, failed } = tallies.reduce((sum, tally) => ({
    passed: sum.passed + tally.passed,
    failed: sum.failed + tally.failed,
  }))
  console.log(`${passed} passed, ${failed} failed`)
  process.exitCode = failed ? 1 : 0
}
