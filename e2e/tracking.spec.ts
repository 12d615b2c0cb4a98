import type { TrackEntry } from '../src/types/tracking'
import { expect, test } from './journey'

const SERVICE = '/infra/v1/tags/mobile/event'

test('each page view, stay and switch is reported once and in order, however the service fares', async ({
  app,
  page,
  context,
  world,
}) => {
  const open = (tab: string) => page.getByRole('tab', { name: tab }).tap()
  const halfAMinute = () => page.clock.runFor(30_000)
  const delivered = async () =>
    (await world.requests(SERVICE))
      .filter(({ status }) => status === 200)
      .flatMap(({ body }) => (body as { event: TrackEntry[] }).event)
      .filter(({ event_info }) => event_info.event_type !== 'expose')

  await page.clock.install()
  await app.signIn('new@example.com')
  await page.clock.runFor(1000)
  await open('BIO')
  await world.fault({ path: SERVICE, status: 500 })
  await halfAMinute()
  await open('Data')
  await context.setOffline(true)
  await halfAMinute()
  await open('Products')
  await context.setOffline(false)
  await world.fault({ path: SERVICE, delayMs: 1000 })
  await halfAMinute()
  await open('Retailers')

  await expect(async () => {
    await halfAMinute()
    const events = await delivered()
    expect(events.map(({ event_info }) => event_info.event_name)).toEqual([
      ...['homepage_pv', 'bounce_homepage', 'fir_sel_tpl_pv', 'bio_click'],
      ...['bounce_st', 'data_pv', 'data_click'],
      ...['bounce_data', 'products_home_pv', 'product_click'],
      ...['bounce_products', 'retailer_pv', 'retailer_click'],
    ])
    expect(new Set(events.map(({ user_info }) => user_info.session_id)).size).toBe(1)
  }).toPass()
})
