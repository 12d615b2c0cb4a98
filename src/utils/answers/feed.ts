import type { Page } from '@/types/common'
import type { Collection, CollectionPage, FeedEntry, Post, SocialMedia } from '@/types/feed'
import { flag, listOf, maybe, number, oneOf, type Reader, record, recordOf, text, word } from '@/utils/read'
import { pagination } from './page'
import { product } from './product'

const post = recordOf<Post>({
  id: text,
  status: oneOf('PostTypesDisplay', 'PostUnpublished'),
  products: listOf(product),
  clicks: number,
  exposure: number,
  metadata: recordOf({ createdTime: text }),
  title: text,
  desc: text,
  from: word,
  type: word,
  sourceLink: text,
  sourcesId: text,
  cover: recordOf({ url: text, type: text, width: number, height: number }),
  service: word,
  media: recordOf({
    medias: maybe(
      listOf(
        recordOf({ url: text, '@type': text, width: maybe(number), height: maybe(number), duration: maybe(number) }),
      ),
    ),
  }),
})

const place = { id: text, isTop: flag, uniqueCode: maybe(text), isCollectContent: maybe(flag) }
const postEntry = recordOf({ ...place, type: oneOf('Post'), data: post })
const productEntry = recordOf({ ...place, type: oneOf('Product'), data: product })

export const feedEntry: Reader<FeedEntry> = value =>
  (Object(value).type === 'Product' ? productEntry : postEntry)(value)

/** Kinds that this version doesn't know are left out: a collection that is saved with them would break them. */
const feedEntries: Reader<FeedEntry[]> = value =>
  listOf(record)(value)
    .filter(entry => 'type' in entry && (entry.type === 'Post' || entry.type === 'Product'))
    .map(feedEntry)

export const feedPage = recordOf<Page<FeedEntry>>({ data: feedEntries, pagination: maybe(pagination) })

export const collection = recordOf<Collection>({ id: text, name: text, itemCount: number })

export const collectionPage = recordOf<CollectionPage>({
  data: recordOf({ id: text, data: feedEntries }),
  page: maybe(pagination),
})

export const socialMedia = recordOf<SocialMedia>({
  id: text,
  mediaType: word,
  mediaUrl: text,
  thumbnailUrl: text,
  caption: text,
  permalink: text,
  status: text,
  width: number,
  height: number,
  type: text,
})
