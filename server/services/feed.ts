import type { FastifyInstance } from 'fastify'
import type { Id } from '@/types/common'
import type { NewPost } from '@/types/feed'
import type { AddProductEntry } from '@/types/product'
import { cutPage } from '../paging'
import {
  entryFor,
  findPost,
  isPublic,
  isSource,
  makeProduct,
  newPostEntry,
  newProductEntry,
  pinnedFirst,
  replaceProduct,
  setProducts,
} from '../shop'
import type { World } from '../world'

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
