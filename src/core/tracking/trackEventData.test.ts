import type { Product } from '@/types/product'
import { getBioListData, getProductDetailExData, getProductSecondExData } from './trackEventData'

const product = {
  sku: { spuId: 's1', title: 'Runner' },
  commission: { commissionAmountMax: 1250, countries: ['US'], commissionMax: 8 },
} as unknown as Product

test.each([
  ['the product itself', product],
  ['the row of a list', { item: product }],
  ['the row of an activity', { item: { product } }],
])('a product is found in %s', (_, value) => {
  expect(getProductDetailExData(value as never)).toMatchObject({ spu_id: 's1', item_name: 'Runner', earing: 12.5 })
  expect(getProductSecondExData(value as never).commission).toEqual({ commissionAmountMax: 1250, commissionMax: 8 })
})

test('what a product or a search lacks is reported as empty', () => {
  expect(getBioListData({ sku: {} } as Product, { query: 'dress' })).toMatchObject({
    earing: 0,
    commission: {},
    keyword: 'dress',
    filter: { categoryIds: [], price: { max: 0, min: 0 } },
  })
})
