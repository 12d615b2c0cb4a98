const { dirname } = require('node:path')
const { testTimeout: _, ...unitTests } = require('../jest.config')

const phone = platform => ({
  ...unitTests,
  id: platform, // Jest finds files in the same way for all of one id
  preset: `jest-expo/${platform}`,
  rootDir: dirname(__dirname),
  testMatch: ['<rootDir>/phones/*.test.tsx'],
  testPathIgnorePatterns: ['/node_modules/', `\\.${platform === 'ios' ? 'android' : 'ios'}\\.test`],
  setupFiles: [...unitTests.setupFiles, './phones/nativeModules.js'],
  setupFilesAfterEnv: ['./phones/noFaultyMotion.js'],
  transform: { '\\.[jt]sx?$': ['./scripts/translation/inTests.js', { platform }] },
})

module.exports = {
  // Each test walks through the whole app, and shares the processor with the journeys.
  testTimeout: 1_200_000,
  maxWorkers: 2, // one for each phone
  projects: [phone('ios'), phone('android')],
}
