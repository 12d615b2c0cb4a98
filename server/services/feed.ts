import type { FastifyInstance } from 'fastify'
import type { Id } from '@/types/common'
import type { FeedEntry, NewPost, Post } from '@/types/feed'
import type { AddProductEntry, Product } from '@/types/product'
import { UNKNOWN_PRODUCT, withSavedMark } from '../catalogue'
import { notFound } from '../http/refusals'
import { newId } from '../newId'
import { cutPage } from '../paging'
import type { Account, World } from '../world'

type NewEntries = { type: 'Post'; data: { data: NewPost[] } } | { type: 'Product'; data: { data: AddProductEntry[] } }

interface FeedQuery {
  count?: string
  cursor?: string
  collectionId?: string
  /** "true" leaves out what visitors of the page don't see. */
  isSharePage?: string
}

/** The shop of a creator's page: posts with their products, and products by themselves. */
export function feedService(server: FastifyInstance, world: World) {
  server.get<{ Querystring: FeedQuery }>('/kelpa/v2/feeds', ({ account, query }) => {
    const collection = account.collections.find(({ id }) => id === query.collectionId)
    const shown = pinnedFirst(account.feed).filter(entry => query.isSharePage !== 'true' || isPublic(entry))
    const { data, cursor } = cutPage(shown, ({ id }) => id, Number(query.count ?? 10), query.cursor)
    return {
      data: data.map(entry => ({
        ...entryFor(account, entry),
        ...(collection && { isCollectContent: collection.contents.some(content => isSource(content, entry)) }),
      })),
      pagination: { cursor },
    }
  })

  // Any creator's posts, without an end: the page after the last one is empty.
  server.get<{ Querystring: FeedQuery & { userId?: Id } }>('/_/kelpa/v2/feeds', ({ query }) => {
    const feed = world.accounts[query.userId ?? '']?.feed ?? []
    const start = Number(query.cursor ?? 0)
    const end = start + Number(query.count ?? 15)
    return { data: feed.slice(start, end), pagination: { cursor: `${end}` } }
  })

  server.post<{ Body: { data: NewEntries } }>('/kelpa/v2/feeds', ({ account, body: { data: added } }) => {
    const entries =
      added.type === 'Post'
        ? added.data.data.map(newPostEntry)
        : added.data.data.map(entry => newProductEntry(world, entry))
    account.feed.unshift(...entries)
    return { data: entries.map(({ data, id, type }) => ({ id: type === 'Post' ? data.id : id })) }
  })

  server.put<{ Params: { id: string }; Body: { data: { data: AddProductEntry[] } } }>(
    '/kelpa/v2/feeds/:id',
    ({ account, body }) => {
      for (const entry of body.data.data) replaceProduct(account, makeProduct(world, entry))
      return {}
    },
  )

  server.delete<{ Querystring: { ids?: string | string[] } }>('/kelpa/v2/feeds/batch', ({ account, query }) => {
    const ids = [query.ids ?? []].flat()
    account.feed = account.feed.filter(({ id }) => !ids.includes(id))
    return {}
  })

  server.post<{ Params: { postId: string }; Body: { data: AddProductEntry[] } }>(
    '/kelpa/v1/posts/:postId/products',
    ({ account, params, body }) => {
      const post = findPost(account, params.postId)
      const added = body.data
        .map(entry => makeProduct(world, entry))
        .filter(({ sku }) => !post.products.some(held => held.sku.skuProductId === sku.skuProductId))
      setProducts(post, [...post.products, ...added])
      return { data: added }
    },
  )

  server.delete<{ Params: { postId: string; productId: string } }>(
    '/kelpa/v1/posts/:postId/products/:productId',
    ({ account, params }) => {
      const post = findPost(account, params.postId)
      const kept = post.products.filter(({ sku }) => sku.skuProductId !== params.productId)
      setProducts(post, kept)
      return {}
    },
  )
}

export function newPostEntry(post: NewPost): FeedEntry {
  const createdTime = new Date().toISOString()
  return {
    id: newId('entry'),
    type: 'Post',
    isTop: false,
    // Nobody can shop a post without products.
    data: {
      ...post,
      id: newId('post'),
      status: 'PostUnpublished',
      products: [],
      clicks: 0,
      exposure: 0,
      metadata: { createdTime },
    },
  }
}

export const newProductEntry = (world: World, entry: AddProductEntry): FeedEntry => ({
  id: newId('entry'),
  type: 'Product',
  isTop: false,
  data: makeProduct(world, entry),
})

/** The shop keeps its own copy of a product, which the creator may change. */
function makeProduct(world: World, { skuId, spuId, canonicalUrl, from, productInfo }: AddProductEntry): Product {
  const { images, price, siteName, title, brandName, desc } = productInfo
  const { sku, ...rest } = world.products[skuId]?.product ?? UNKNOWN_PRODUCT
  return {
    ...rest,
    sku: {
      ...sku,
      skuProductId: `${skuId}`,
      spuProductId: `${spuId}`,
      canonicalUrl,
      title,
      brandName,
      description: desc,
      siteName,
      price,
      resource: images,
    },
    from: from === 'ProductFromConvert' ? 'Converts' : '',
  }
}

export function setProducts(post: Post, products: Product[]) {
  post.products = products
  post.status = products.length ? 'PostTypesDisplay' : 'PostUnpublished'
}

function findPost(account: Account, postId: string): Post {
  const entry = account.feed.find(({ type, data }) => type === 'Post' && data.id === postId)
  if (entry?.type !== 'Post') throw notFound('This post')
  return entry.data
}

function replaceProduct(account: Account, product: Product) {
  const renewed = (held: Product) => (held.sku.skuProductId === product.sku.skuProductId ? product : held)
  for (const entry of account.feed) {
    if (entry.type === 'Product') entry.data = renewed(entry.data)
    else entry.data.products = entry.data.products.map(renewed)
  }
}

/** Both lists are kept newest first. */
export const pinnedFirst = <Item extends { isTop: boolean }>(items: Item[]) => [
  ...items.filter(({ isTop }) => isTop),
  ...items.filter(({ isTop }) => !isTop),
]

const isPublic = (entry: FeedEntry) => entry.type === 'Product' || entry.data.status === 'PostTypesDisplay'

export const entryFor = (account: Account, entry: FeedEntry): FeedEntry =>
  entry.type === 'Product'
    ? { ...entry, data: withSavedMark(account, entry.data) }
    : {
        ...entry,
        data: { ...entry.data, products: entry.data.products.map(product => withSavedMark(account, product)) },
      }

/** What collections know an entry by: a product by itself, a post by its own id. */
export const isSource = (content: { type: string; sourceId: string }, entry: FeedEntry) =>
  content.type === entry.type &&
  content.sourceId === (entry.type === 'Product' ? entry.data.sku.skuProductId : entry.data.id)
