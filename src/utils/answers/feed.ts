import type { Collection, CollectionPage, FeedEntry, Post, SocialMedia } from '@/types/feed'
import { flag, listOf, maybe, number, oneOf, type Reader, recordOf, text, word } from '@/utils/read'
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

export const collection = recordOf<Collection>({ id: text, name: text, itemCount: number })

export const collectionPage = recordOf<CollectionPage>({
  data: recordOf({ id: text, data: listOf(feedEntry) }),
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
