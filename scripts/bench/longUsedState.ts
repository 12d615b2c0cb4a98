/** How the records of a long-used account lie in its state, in kilobytes. */
const KILOBYTES = {
  kelpaStore: 900,
  product: 400,
  post: 350,
  retailers: 300,
  editor: 200,
  collections: 200,
  trackUtil: 100,
  dataPosts: 80,
  dataProducts: 80,
  pendingEarnings: 80,
  brands: 60,
  convert: 50,
  imageSlice: 50,
}

const record = (id: number) => ({
  id: `product-${id}`,
  sku: {
    title: `Linen midi dress with pockets, number ${id}`,
    canonicalUrl: `https://shop.test/products/linen-midi-dress-${id}`,
    price: { price: 4999 + id, msrp: 7999, discount: 37, symbol: '$', currency: 'USD' },
    resource: { medias: [{ url: `https://media.test/products/${id}/1.jpg`, width: 900, height: 1200 }] },
    categoryIds: ['women', 'clothing', 'dresses'],
  },
  commission: { commissionType: 'Percentage', commissionMax: 8, countries: ['US', 'CA'] },
})

const KILOBYTE = 1000
const recordSize = JSON.stringify(record(1000)).length

const records = (kilobytes: number) =>
  Array.from({ length: (kilobytes * KILOBYTE) / recordSize }, (_, id) => record(id))

/** A state of 3 MB, as years of use leave it on a phone. */
export const longUsedState = {
  ...Object.fromEntries(
    Object.entries(KILOBYTES).map(([slice, kilobytes]) => [slice, { seenBefore: records(kilobytes) }]),
  ),
  kelpaStore: { productList: { data: records(KILOBYTES.kelpaStore) } },
}
