import { createHash } from 'node:crypto'
import type { FastifyInstance } from 'fastify'
import type { Id } from '@/types/common'
import type { Category, Product, ProductPage, ProductSearch } from '@/types/product'
import { byName, findRetailer, withSavedMark } from '../catalogue'
import { notFound, Refusal } from '../http/refusals'
import { cutPage } from '../paging'
import { fileAt, MEDIA } from '../pictures/drawings'
import { postsOf } from '../shop'
import type { Account, StoredProduct, World } from '../world'

type Search = Partial<ProductSearch> & Pick<ProductSearch, 'pageSize'>

/** Finding, saving and recommending products. */
export function productService(server: FastifyInstance, world: World) {
  const onSale = () => Object.values(world.products).filter(({ isDiscontinued }) => !isDiscontinued)

  server.post<{ Body: Search }>('/kelpa/v2/product-gateway/search', ({ account, body }) =>
    searchAmong(onSale(), { world, account, search: body }),
  )

  const pictureAt = (address = '') => (address.includes(MEDIA) && fileAt(address, world)?.content) || address

  server.post<{ Body: Search }>('/kelpa/v2/product-gateway/recommend-by-post', ({ account, body }) => {
    const page = searchAmong(alike(onSale(), pictureAt(body.postImageUrls?.[0])), { world, account, search: body })
    return { ...page, pagination: { ...page.pagination, cursor: '' } }
  })

  server.post<{ Body: Search }>('/kelpa/v2/product-gateway/collection/search', ({ account, body }) => {
    const saved = account.savedProducts.flatMap(id => world.products[id] ?? [])
    return { ...searchAmong(saved, { world, account, search: body }), collectTotal: saved.length }
  })

  server.post<{ Body: { skuProductId?: Id; pageSize?: number } }>(
    '/kelpa/v2/product-gateway/recommend',
    ({ account, body: { skuProductId = '', pageSize = 40 } }) => ({
      data: similarTo(world, skuProductId)
        .slice(0, pageSize)
        .map(product => withSavedMark(account, product)),
      pagination: {},
    }),
  )

  server.get<{ Querystring: { name?: string } }>('/kelpa/v2/retailers/in-app-browser', ({ query }) => ({
    inAppBrowser: findRetailer(world, query.name ?? '')?.brandName === 'Acme Shoes',
  }))

  server.post<{ Body: { skuProductId: Id[] } }>('/kelpa/v2/product-gateway/favorites', ({ account, body }) => {
    const ids = body.skuProductId.map(String)
    if (ids.some(id => !world.products[id])) throw notFound('This product')
    account.savedProducts = [...new Set([...ids, ...account.savedProducts])]
    return {}
  })

  server.delete('/kelpa/v2/product-gateway/favorites/invalid', ({ account }) => {
    const valid = account.savedProducts.filter(id => world.products[id] && !world.products[id].isDiscontinued)
    if (valid.length === account.savedProducts.length) throw new Refusal(5, 'All saved products are valid.')
    account.savedProducts = valid
    return {}
  })

  server.delete<{ Params: { id: Id } }>('/kelpa/v2/product-gateway/favorites/:id', ({ account, params }) => {
    account.savedProducts = account.savedProducts.filter(id => id !== params.id)
    return {}
  })
}

interface SearchContext {
  world: World
  account: Account
  search: Search
}

function searchAmong(products: StoredProduct[], { world, account, search }: SearchContext): ProductPage {
  const withoutPrice = products.filter(stored => matches(stored, search))
  const found = sorted(
    withoutPrice.filter(({ product }) => isWithin(product.sku.price.price, search.price)),
    search.sort,
  ).map(({ product }) => product)

  const inPost = productIdsOfPost(account, search.postId)
  const offered = found.filter(({ sku }) => !inPost.includes(sku.skuProductId))
  const { data, cursor } = cutPage(offered, ({ sku }) => sku.skuProductId, search.pageSize, search.cursor)
  return {
    data: data.map(product => withSavedMark(account, product)),
    pagination: { cursor, total: offered.length },
    allAddedToPost: found.length > 0 && offered.length === 0,
    ...facets(world, withoutPrice),
  }
}

/** Different filters all have to hold; of one filter's values any will do. */
function matches({ product: { sku }, categoryIds, attributes }: StoredProduct, search: Search) {
  const isAmong = (chosen: string[] | undefined, ...values: string[]) =>
    !chosen?.length || chosen.some(value => values.includes(String(value)))
  const text = `${sku.title} ${sku.brandName} ${sku.stdCateName}`.toLowerCase()
  const words = (search.query ?? '').toLowerCase().split(/\s+/)

  return (
    words.every(word => text.includes(word)) &&
    isAmong(search.categoryIds, ...categoryIds) &&
    isAmong(search.brands, sku.brandName) &&
    isAmong(search.retailers, sku.siteName) &&
    (!search.discount?.length ||
      (sku.price.discount > 0 && search.discount.some(range => isWithin(sku.price.discount, range)))) &&
    (search.attributes ?? []).every(({ key, values }) => isAmong(values, ...(attributes[key] ?? [])))
  )
}

/** A bound of 0 is none. */
const isWithin = (value: number, { min = 0, max = 0 }: { min?: number; max?: number } = {}) =>
  value >= min && (!max || value <= max)

function sorted(products: StoredProduct[], sort: ProductSearch['sort'] = 'SortTypeDefault') {
  const price = ({ product }: StoredProduct) => product.sku.price.price
  const earnings = ({ product }: StoredProduct) => product.commission.commissionAmountMax
  const orders = {
    SortTypeDefault: () => 0,
    SortTypeEarningsHighToLow: (one: StoredProduct, other: StoredProduct) => earnings(other) - earnings(one),
    SortTypePriceHighToLow: (one: StoredProduct, other: StoredProduct) => price(other) - price(one),
    SortTypePriceLowToHigh: (one: StoredProduct, other: StoredProduct) => price(one) - price(other),
  }
  return [...products].sort(orders[sort])
}

/** What the result can be narrowed down to. */
function facets(world: World, found: StoredProduct[]) {
  const skus = found.map(({ product }) => product.sku)
  const prices = skus.map(({ price }) => price.price)
  const used = new Set(found.flatMap(({ categoryIds }) => categoryIds))
  const shops = new Set(skus.map(({ siteName }) => siteName))
  const onlyUsed = (categories: Category[]): Category[] =>
    categories
      .filter(({ id }) => used.has(id))
      .map(category => ({ ...category, children: onlyUsed(category.children) }))

  return {
    categories: onlyUsed(world.categories),
    brands: brandsOf(found),
    retailers: Object.values(world.retailers).filter(({ brandName }) => shops.has(brandName)),
    price: { min: prices.length ? Math.min(...prices) : 0, max: prices.length ? Math.max(...prices) : 0 },
  }
}

export const brandsOf = (products: StoredProduct[]) =>
  [...new Set(products.map(({ product }) => product.sku.brandName))]
    .sort(byName)
    .map(brandName => ({ id: `brand-${brandName.toLowerCase()}`, brandName }))

export function productIdsOfPost(account: Account, postId: Id | 0 = 0) {
  const post = postsOf(account).find(({ id }) => id === postId)
  return post?.products.map(({ sku }) => sku.skuProductId) ?? []
}

/** Its own category first, then the rest of the store. */
export function similarTo(world: World, id: Id): Product[] {
  const category = world.products[id]?.product.sku.stdCateId
  const others = Object.values(world.products).filter(stored => !stored.isDiscontinued && stored !== world.products[id])
  const isClose = ({ product }: StoredProduct) => product.sku.stdCateId === category
  return [...others.filter(isClose), ...others.filter(stored => !isClose(stored))].map(({ product }) => product)
}

/** Nobody here can look at a picture, so its bytes decide: another part of a photo finds other products. */
function alike(products: StoredProduct[], picture: string | Buffer) {
  const start = createHash('md5').update(picture).digest().readUInt32BE() % Math.max(products.length, 1)
  return [...products.slice(start), ...products.slice(0, start)]
}
