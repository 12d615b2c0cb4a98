import { check, countTests } from './check'

test.each([
  ['Jest', 'Test Suites: 1 failed, 3 passed, 4 total\nTests:       1 failed, 1 skipped, 7 passed, 9 total\n', 7, 2],
  [
    'Playwright',
    '  ✓  1 e2e/start.spec.ts › after 3 failed logins\n  2 failed\n  1 did not run\n  5 passed (3.4s)\n',
    5,
    3,
  ],
])('counts the tests of %s; one that did not run has not passed', (_, output, passed, failed) => {
  expect(countTests(output)).toEqual({ passed, failed })
})

test.each([
  ['succeeds', 'echo "Tests: 2 passed, 2 total"', { passed: 2, failed: 0 }],
  ['fails after its tests passed', 'echo "Tests: 2 passed, 2 total" && exit 1', { passed: 2, failed: 1 }],
  ['ran no test', 'echo "No tests found"', { passed: 0, failed: 1 }],
])('a command that %s', async (_, command, tally) => {
  jest.spyOn(console, 'log').mockImplementation()
  expect(await check('Tests', command, countTests)).toEqual(tally)
})
