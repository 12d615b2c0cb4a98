import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'dist/journeys',
  fullyParallel: true,
  // The machine may be busy.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  retries: 1,
  workers: '100%',
  forbidOnly: !!process.env.CI,
  reporter: 'list',
  use: {
    // A phone of middle size, held in the hand.
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    locale: 'en-US',
    timezoneId: 'America/New_York',
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH,
      args: [
        // A camera whose picture the browser makes up, and that everybody may use.
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
        // A journey is over before optimised code pays for the work of making it.
        '--js-flags=--no-maglev,--no-turbofan',
      ],
    },
  },
})
