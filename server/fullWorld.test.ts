/** @jest-environment node */
import type { MetricsAnswer, MetricsList, PostMetrics } from '@/types/metrics'
import type { BillSummary, Transaction } from '@/types/money'
import type { Product, ProductPage, ProductSearch } from '@/types/product'
import { startOfDay } from './days'
import { newVisitor } from './visitor.fake'
import { now } from './world'

const DAY = 24 * 3600
const UTC_PLUS_8 = 8 * 3600

const ana = newVisitor('full')
beforeAll(() => ana.signIn('ana01'))

const search = async (fields: Partial<ProductSearch>) =>
  (await ana.post<ProductPage>('/main/kelpa/v2/product-gateway/search', { pageSize: 500, ...fields })).body

test.each([
  ['today', 0, 1],
  ['a month of last year', 400, 30],
  ['a year', 364, 365],
  ['all three years', 1095, 1096],
])('earnings and metrics of %s add up, in totals, lists and charts', async (_name, age, days) => {
  const begin = startOfDay(now()) - age * DAY
  const end = begin + days * DAY
  const range = `beginDate=${begin}&endDate=${end}`
  const { total, daily } = (await ana.get<MetricsAnswer>(`/bio/kelpa/v3/metrics/user/core?${range}`)).body
  const posts = (
    await ana.get<MetricsList<PostMetrics>>(`/bio/kelpa/v3/metrics/user/post?${range}&page=1&pageSize=9999`)
  ).body

  const span = `startUtc=${begin - UTC_PLUS_8}&endUtc=${end - UTC_PLUS_8 - 1}`
  const [orders] = (await ana.get<BillSummary>(`/main/kelpa/v2/bill/summary?${span}`)).body.amount
  const states = 'state=TransactionStatePending&state=TransactionStateSuccess'
  const list = await ana.get<{ data: Transaction[] }>(
    `/main/kelpa/v1/bill/transactions?${span}&sourceType=SourceTypeOrder&${states}&page=1&count=99999`,
  )

  const sum = (values: number[] = []) => values.reduce((all, value) => all + value, 0)
  expect(total.orders).toBeGreaterThan(0)
  expect(list.body.data).toHaveLength(total.orders)
  expect([
    sum(list.body.data.map(({ amount }) => amount)),
    Number(orders?.pendingAmount) + Number(orders?.successAmount),
    sum(daily.Total?.daily.map(({ commissions }) => commissions)),
    sum(posts.data.map(({ commission }) => commission)),
  ]).toEqual(Array(4).fill(total.commissions))
})

test('each further filter narrows the search', async () => {
  const filters: Partial<ProductSearch>[] = [
    { categoryIds: ['1'] },
    { price: { min: 5000, max: 50000 } },
    {
      discount: [
        { min: 20, max: 30 },
        { min: 70, max: 0 },
      ],
    },
    { attributes: [{ key: 'Size', values: ['M', 'L'] }] },
    { query: 'dress linen' },
  ]
  let chosen: Partial<ProductSearch> = {}
  let before = await search({})
  for (const filter of filters) {
    chosen = { ...chosen, ...filter }
    const found = await search(chosen)
    expect(found.pagination.total).toBeLessThan(before.pagination.total ?? 0)
    before = found
  }

  expect(before.data.length).toBeGreaterThan(1)
  for (const { sku } of before.data) {
    const { price, discount } = sku.price
    expect(sku).toMatchObject({ stdCateName: 'Women', title: expect.stringMatching(/Linen .*Dress/) })
    expect(price >= 5000 && price <= 50000).toBe(true)
    expect((discount >= 20 && discount <= 30) || discount >= 70).toBe(true)
  }
})

test('the pages of a search show every product once, in order', async () => {
  const shoes: Partial<ProductSearch> = { categoryIds: ['2'], sort: 'SortTypePriceHighToLow', pageSize: 150 }
  const products: Product[] = []
  let cursor = ''
  do {
    const page = await search({ ...shoes, cursor })
    products.push(...page.data)
    cursor = page.pagination.cursor ?? ''
  } while (cursor)

  expect(products).toHaveLength((await search(shoes)).pagination.total ?? 0)
  expect(new Set(products.map(({ sku }) => sku.skuProductId)).size).toBe(products.length)
  const prices = products.map(({ sku }) => sku.price.price)
  expect(prices).toEqual([...prices].sort((one, other) => other - one))
})
