import type { FeedEntry, NewPost, Post } from '@/types/feed'
import type { Product } from '@/types/product'
import { newId } from '../newId'
import { drawn } from '../pictures/drawings'
import { postSize } from '../pictures/posts'
import { newPostEntry, setProducts, sourceIdOf } from '../shop'
import { typeUrl } from '../typeUrl'
import type { Account, StoredCollection, World } from '../world'
import { DISCONTINUED } from './products'

const DAY = 24 * 3600 * 1000

/** A post as the app makes it from an uploaded picture or video. */
export function pictureOfPost(number: number, title = '', isVideo = false): NewPost {
  const url = drawn('post', { number })
  const size = postSize(number)
  const kind = isVideo ? 'Video' : 'Image'
  return {
    title,
    desc: title,
    from: 'PostFromKelpa',
    type: `PostTypes${kind}`,
    sourceLink: url,
    sourcesId: `source-${number}`,
    status: 'PostTypesDisplay',
    cover: { url, type: 'Image', ...size },
    service: 'ServiceFromBio',
    media: {
      medias: [
        {
          url,
          '@type': typeUrl(`quorvelin.kelpa.v1.post.MediasResource.${kind}`),
          ...(isVideo && { ...size, duration: 12 }),
        },
      ],
    },
  }
}

export const contentOf = (entry: FeedEntry, isTop = false): StoredCollection['contents'][number] => ({
  type: entry.type,
  sourceId: sourceIdOf(entry),
  uniqueCode: newId('content'),
  isTop,
})

type Row =
  { picture: number; products: string[]; isVideo?: true; isTop?: true } | { product: string; from?: Product['from'] }

/** Newest first. */
const rows: Row[] = [
  { picture: 0, products: ['Wrap Midi Dress', 'Saddle Crossbody'] },
  { picture: 5, products: [] },
  { product: 'Air Runner 2' },
  { picture: 4, products: ['Linen Maxi Dress'], isVideo: true },
  { picture: 3, products: ['Velvet Matte Lipstick', 'Honey Lip Balm'], isTop: true },
  { picture: 2, products: ['Chunky Cable Knit'] },
  { product: 'Saddle Crossbody' },
  { picture: 8, products: ['Court Sneaker'] },
  { picture: 1, products: ['Garden Midi Dress', 'Everyday Tote'], isTop: true },
  { picture: 7, products: ['Drawstring Bucket Bag'] },
  { product: 'Cherry Lip Oil', from: 'Converts' },
  { picture: 6, products: ['Soft Trench Coat', 'Satin Pump'] },
  { picture: 13, products: ['Silk Slip Dress'] },
  { picture: 11, products: ['Party Midi Dress'] },
]

export function fillAnnasShop(world: World, ana: Account) {
  const productCalled = (title: string) =>
    Object.values(world.products).find(({ product }) => product.sku.title === title)?.product as Product
  const idOf = (title: string) => productCalled(title).sku.skuProductId

  ana.feed = rows.map((row, index): FeedEntry => {
    if ('product' in row) {
      const product = { ...productCalled(row.product), from: row.from ?? '' } satisfies Product
      return { id: newId('entry'), type: 'Product', isTop: false, data: product }
    }
    const entry = newPostEntry(pictureOfPost(row.picture, '', row.isVideo)) as FeedEntry & { data: Post }
    setProducts(entry.data, row.products.map(productCalled))
    entry.data.metadata.createdTime = new Date(Date.now() - (index + 1) * 3 * DAY).toISOString()
    return { ...entry, isTop: !!row.isTop } as FeedEntry
  })

  ana.collections = [
    {
      id: newId('collection'),
      name: 'Summer',
      contents: ana.feed.slice(0, 12).map((entry, index) => contentOf(entry, index === 3)),
    },
    { id: newId('collection'), name: 'Gifts', contents: ana.feed.slice(10, 11).map(entry => contentOf(entry)) },
  ]

  ana.savedProducts = [
    'Evening Maxi Dress',
    'Trail Runner',
    'Quilted Clutch',
    DISCONTINUED,
    'Glass Shine Gloss',
    'Tailored Blazer',
    'Suede Ankle Boot',
  ].map(idOf)
  ana.searches = ['dress', 'lip oil'].map(query => ({ query, queryId: newId('search') }))
}
