import { check, countTests } from './check'

/** All that has to hold before a change lands. The last line says how many checks passed and failed. */
export async function testAll() {
  const testBuild = check('Test build', 'node scripts/run.js buildForTests')
  const tallies = await Promise.all([
    testBuild,
    testBuild.then(() => check('Journeys', 'node scripts/run.js journeys', countTests)),
    check('Types', 'npx tsc --noEmit'),
    check('Lint', 'npx biome check .'),
    check('Unit tests', 'npx jest', countTests),
    // What is slow for a creator should fail here only when it is the app's fault: these take what the journeys leave.
    check('Both phones', 'nice npm run phones', countTests),
    // Both web builds are made of the same translated modules, which the first one leaves behind.
    testBuild.then(() => check('Release builds', 'nice node scripts/run.js build')),
  ])
  tallies.push(await check('First scripts', 'node scripts/run.js checkFirstScripts'))

  const { passed, failed } = tallies.reduce((sum, tally) => ({
    passed: sum.passed + tally.passed,
    failed: sum.failed + tally.failed,
  }))
  console.log(`${passed} passed, ${failed} failed`)
  process.exitCode = failed ? 1 : 0
}
