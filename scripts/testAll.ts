import { check, countTests } from './check'

/** All that has to hold before a change lands. The last line says how many checks passed and failed. */
export async function testAll() {
  const testBuild = check('Test build', 'node scripts/run.js buildForTests')
  const unitTests = check('Unit tests', 'npx jest', countTests)
  const tallies = await Promise.all([
    testBuild,
    testBuild.then(() => check('Journeys', 'node scripts/run.js journeys', countTests)),
    check('Types', 'npx tsc --noEmit'),
    check('Lint', 'npx biome check .'),
    unitTests,
    // What is slow for a creator should fail here only when it is the app's fault: these take what the journeys leave.
    // Each also takes over what the run before it has translated.
    unitTests.then(() => check('Both phones', 'nice npm run phones', countTests)),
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
