import type { Id } from '@/types/common'
import type { FeedEntry, NewPost, Post } from '@/types/feed'
import type { AddProductEntry, Product } from '@/types/product'
import { UNKNOWN_PRODUCT, withSavedMark } from './catalogue'
import { notFound } from './http/refusals'
import { newId } from './newId'
import type { Account, World } from './world'

// The shop of a creator's page: posts with their products, and products by themselves.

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
export function makeProduct(world: World, { skuId, spuId, canonicalUrl, from, productInfo }: AddProductEntry): Product {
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

export const postsOf = ({ feed }: Account): Post[] => feed.flatMap(({ type, data }) => (type === 'Post' ? [data] : []))

/** Of posts and by themselves. */
export const productsOf = (entries: FeedEntry[]): Product[] =>
  entries.flatMap(({ type, data }) => (type === 'Post' ? data.products : [data]))

export function findPost(account: Account, postId: Id): Post {
  const post = postsOf(account).find(({ id }) => id === postId)
  if (!post) throw notFound('This post')
  return post
}

/** Wherever it stands in the shop. */
export function replaceProduct(account: Account, product: Product) {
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

export const isPublic = (entry: FeedEntry) => entry.type === 'Product' || entry.data.status === 'PostTypesDisplay'

export const entryFor = (account: Account, entry: FeedEntry): FeedEntry =>
  entry.type === 'Product'
    ? { ...entry, data: withSavedMark(account, entry.data) }
    : {
        ...entry,
        data: { ...entry.data, products: entry.data.products.map(product => withSavedMark(account, product)) },
      }

/** What collections know an entry by: a product by itself, a post by its own id. */
export const sourceIdOf = ({ type, data }: FeedEntry): Id => (type === 'Product' ? data.sku.skuProductId : data.id)

export const isSource = (content: { type: string; sourceId: Id }, entry: FeedEntry) =>
  content.type === entry.type && content.sourceId === sourceIdOf(entry)

export const pictureOfProduct = ({ sku }: Product) => sku.resource.medias[0]?.detail.smallUrl ?? ''
export const pictureOfEntry = ({ type, data }: FeedEntry) => (type === 'Post' ? data.cover.url : pictureOfProduct(data))
