/** @jest-environment node */
import type { ConvertAnswer } from '@/types/product'
import { newVisitor } from './visitor.fake'

const SHOP = 'http://localhost/pages/retailers/shop/fablebeauty.example'

/**
 * Adds the account's live records to a signed-in visitor, so that a test can change them between
 * two requests without saving.
 */
async function anna() {
  const ana = newVisitor()
  await ana.signIn('ana01')
  const records = ana.world.accounts['u-ana']
  if (!records) throw new Error('She is missing')
  return { ...ana, records }
}

test.each([
  ['a product', '/p/nude-satin-lipstick', 'Nude Satin Lipstick'],
  ['a whole shop', '/', 'New in'],
])('a link made at the page of %s leads followers there, and counts them', async (_name, path, title) => {
  const ana = await anna()
  const { body } = await ana.post<ConvertAnswer>('/main/kelpa/v2/product-gateway/converts', { productUrl: SHOP + path })
  expect(await ana.open(body.data.shortUrl)).toContain(`<h1>${title}</h1>`)

  // The new link is expected at the head of links, but the newest visit at the end of visits.
  const { links, visits } = ana.records
  expect(links[0]?.clicks).toBe(1)
  expect(visits.at(-1)).toMatchObject({ clicks: 1, shortLink: links[0]?.url })
})

test("a creator's links show within their times, open by their codes, and lead where she sends everybody", async () => {
  const ana = await anna()
  const page = ana.records.templates.find(({ status }) => status === 'Published')
  // The locked link has index 1 in the list, the same number that the address link/1 carries
  // below.
  const [, locked, sale] = page?.data.links ?? []
  const hour = 3_600_000
  // Milliseconds as a text, shifted by the local offset: at UTC+2 getTimezoneOffset gives -120, so
  // 7,200,000 are taken off, while under UTC nothing changes.
  const inHours = (hours: number) => `${Date.now() + hours * hour + new Date().getTimezoneOffset() * 60_000}`
  expect(await ana.open('/pages/share/ana')).toContain(sale?.title)
  if (sale) sale.scheduleEndTime = inHours(-1)
  expect(await ana.open('/pages/share/ana')).not.toContain(sale?.title)

  expect(await ana.open('/pages/share/ana/link/1?code=000000')).toContain('That is not the code.')
  expect(await ana.open('/pages/share/ana/link/1?code=123456')).toBe(locked?.url)

  // The redirect runs from an hour ago to an hour ahead, so it is in force now, and opening the
  // page yields the target address instead of HTML.
  ana.records.redirect = {
    redirectUrl: 'https://ana.example/live',
    startTime: inHours(-1),
    endTime: inHours(1),
    timezone: '2',
  }
  expect(await ana.open('/pages/share/ana')).toBe('https://ana.example/live')
})
