/**
 * How to write a journey: what a creator does, from start to end.
 *
 *   import { expect, test } from './journey'
 *
 *   test('a creator finds her lessons', async ({ app, page, world }) => {
 *     await app.signIn('ana@example.com')      // or `app.open()`: a guest on a new phone
 *     await page.getByText('BOOTCAMP').tap()
 *     await app.checkScreen()                  // on each screen: can everybody use it?
 *     await world.fault({ path: '/kelpa/v1/creator/center', status: 500 })
 *     await app.reload()                       // closes the app and opens it again
 *     expect(await world.requests('/kelpa/v1/creator/center')).toHaveLength(2)
 *   })
 *
 * Each test has all services and their first records to itself. It fails when the page logs an error, unless
 * `app.expectError(/…/)` names it. `npm run journeys -- e2e/home.spec.ts` runs one file.
 */
import { test as base, expect } from '@playwright/test'
import { startWorld } from '../server/startWorld'
import { pageForAll } from './pageForAll'
import { type Phone, phoneWith } from './phone'
import { type Services, type World, worldOf } from './services'

export { expect }

export const test = base.extend<
  { world: World; app: Phone },
  { services: Services; cleanPage: ReturnType<typeof pageForAll> }
>({
  services: [
    // biome-ignore lint/correctness/noEmptyPattern: the form that Playwright demands
    async ({}, use) => {
      const services = await startWorld({ buildDir: process.env.BUILD_DIR })
      await use(services)
      await services.close()
    },
    { scope: 'worker' },
  ],
  baseURL: ({ services }, use) => use(services.address),
  // Once the last journey's app is gone, which might still ask for something.
  world: async ({ services, page: _ }, use) => {
    const world = worldOf(services)
    await world.reset()
    await use(world)
  },
  cleanPage: [
    ({ browser, services, headless }, use) => use(pageForAll(browser, services.address, !!headless)),
    { scope: 'worker' },
  ],
  page: async ({ cleanPage, timezoneId, viewport }, use) => {
    const page = await cleanPage(timezoneId)
    if (viewport) await page.setViewportSize(viewport)
    await use(page)
  },
  context: ({ page }, use) => use(page.context()),
  app: async ({ page, world }, use) => {
    const app = phoneWith(page, world)
    await use(app)
    expect(app.unexpectedErrors()).toEqual([])
  },
})
