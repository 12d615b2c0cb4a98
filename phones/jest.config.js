const { mkdtempSync, rmSync } = require('node:fs')
const { tmpdir } = require('node:os')
const { dirname, join } = require('node:path')
const { testTimeout: _, ...unitTests } = require('../jest.config')

// Both phones need the same translations at the same moment.
const shared = mkdtempSync(join(tmpdir(), 'kelpa-'))
process.on('exit', () => rmSync(shared, { recursive: true, force: true }))

const phone = platform => ({
  ...unitTests,
  preset: `jest-expo/${platform}`,
  rootDir: dirname(__dirname),
  testMatch: ['<rootDir>/phones/*.test.tsx'],
  testPathIgnorePatterns: ['/node_modules/', `\\.${platform === 'ios' ? 'android' : 'ios'}\\.test`],
  setupFiles: [...unitTests.setupFiles, './phones/nativeModules.js'],
  transform: { '\\.[jt]sx?$': ['./scripts/translation/forTests.js', { platform, shared }] },
})

module.exports = {
  // Each test walks through the whole app, and shares the processor with the journeys.
  testTimeout: 1_200_000,
  maxWorkers: 2,
  projects: [phone('ios'), phone('android')],
}
