/** @jest-environment node */
import type { ConvertAnswer, ProductPage } from '@/types/product'
import { newVisitor } from './visitor.fake'

async function anna() {
  const ana = newVisitor()
  await ana.signIn('ana01')
  const search = async (fields: object = {}, path = 'search') =>
    (await ana.post<ProductPage>(`/main/kelpa/v2/product-gateway/${path}`, { pageSize: 16, ...fields })).body
  return { ...ana, search }
}

test.each([
  ['a word of the title', { query: 'DRESS' }, 8],
  ['a category with all below it', { categoryIds: ['1'] }, 14],
  ['any of several brands', { brands: ['Acme', 'Juno'] }, 5],
  ['a word and an open price range', { query: 'dress', price: { min: 13000, max: 0 } }, 4],
  ['an attribute within a category', { categoryIds: ['21'], attributes: [{ key: 'Color', values: ['Navy'] }] }, 1],
])('products are found by %s', async (_name, fields, total) => {
  const { search } = await anna()
  expect((await search(fields)).pagination.total).toBe(total)
})

test('a sorted search goes on over its pages, with facets that ignore the price filter', async () => {
  const { search } = await anna()
  const fields = { sort: 'SortTypePriceLowToHigh', price: { min: 2000, max: 0 } }
  const first = await search(fields)
  const second = await search({ ...fields, cursor: first.pagination.cursor })

  const prices = [...first.data, ...second.data].map(({ sku }) => sku.price.price)
  expect(prices).toHaveLength(32)
  expect(prices).toEqual([...prices].sort((one, other) => one - other))
  expect(first.price.min).toBe(0)
  expect(first.categories.map(({ name }) => name)).toEqual(['Women', 'Shoes', 'Beauty', 'Bags'])
})

test('invalid products are cleared once, and newly saved ones come first', async () => {
  const ana = await anna()
  const [, dearest] = (await ana.search({ query: 'sneaker' })).data
  await ana.post('/main/kelpa/v2/product-gateway/favorites', { skuProductId: [dearest?.sku.skuProductId] })
  const saved = await ana.search({ pageSize: 6 }, 'collection/search')
  expect(saved).toMatchObject({ collectTotal: 8, data: { 0: { isCollect: true, sku: { title: dearest?.sku.title } } } })

  const clear = () => ana.ask('DELETE', '/main/kelpa/v2/product-gateway/favorites/invalid')
  expect((await clear()).status).toBe(200)
  expect((await clear()).status).toBe(400)
  expect((await ana.search({}, 'collection/search')).collectTotal).toBe(7)
})

test.each([
  ['a product', 'https://www.acmeshoes.example/p/court-sneaker', { sku: { title: 'Court Sneaker' }, from: 'Converts' }],
  [
    'our copy of its page',
    'http://localhost/pages/retailers/shop/acmeshoes.example/p/court-sneaker',
    { sku: { title: 'Court Sneaker' } },
  ],
  ['a shop that pays nothing', 'pocketpress.example/p/book', { commission: { commissionMax: 0 } }],
  ['a page without a product', 'https://acmeshoes.example/sale', { sku: { title: '', resource: { medias: [] } } }],
])('the address of %s is converted', async (_name, productUrl, data) => {
  const ana = await anna()
  const answer = await ana.post<ConvertAnswer>('/main/kelpa/v2/product-gateway/converts', { productUrl })
  expect(answer).toMatchObject({ status: 200, body: { data } })
})

test('the tab without matches keeps a total, so that both tabs stay', async () => {
  const { body } = await (await anna()).get('/main/kelpa/v2/retailers?method=Percentage&query=bolt&page=1&count=15')
  expect(body).toMatchObject({ data: [], pagination: { total: 1, method: 'Percentage', rateCount: 0, amountCount: 1 } })
})
