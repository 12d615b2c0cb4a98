import { check, countTests, type Tally } from './check'

/** All that has to hold before a change lands. The last line says how many checks passed and failed. */
export async function testAll() {
  const sideBySide = await Promise.all([
    check('Types', 'npx tsc --noEmit'),
    check('Lint', 'npx biome check .'),
    check('Unit tests', 'npx jest', countTests),
    check('Release builds', 'node scripts/run.js build'),
  ])

  const { passed, failed } = total(sideBySide)
  console.log(`${passed} passed, ${failed} failed`)
  process.exitCode = failed ? 1 : 0
}

function total(tallies: Tally[]) {
  return tallies.reduce((sum, { passed, failed }) => ({ passed: sum.passed + passed, failed: sum.failed + failed }))
}
