import type { Id, Pagination } from './common'
import type { Product } from './product'

/** One tile of the page's shop. */
export type FeedEntry = {
  id: Id
  isTop: boolean
  /** Its id inside a collection. */
  uniqueCode?: Id
  /** The collection being edited holds it. */
  isCollectContent?: boolean
  /** Ticked for the collection being edited, which has not been saved since. */
  checked?: boolean
} & ({ type: 'Post'; data: Post } | { type: 'Product'; data: Product })

export type Post = NewPost & {
  id: Id
  status: 'PostTypesDisplay' | 'PostUnpublished'
  products: Product[]
  clicks: number
  exposure: number
  metadata: { createdTime: string }
}

export interface NewPost {
  title: string
  desc: string
  from: 'PostFromKelpa' | 'PostFromInstagram' | 'PostFromTikTok'
  type: 'PostTypesImage' | 'PostTypesVideo' | 'PostTypesMusic'
  sourceLink: string
  sourcesId: string
  status: string
  cover: { url: string; type: string; width: number; height: number }
  service: 'ServiceFromBio'
  media: { medias?: PostMedia[] }
}

export interface PostMedia {
  url: string
  '@type': string
  width?: number
  height?: number
  duration?: number
}

export interface Collection {
  id: Id
  name: string
  itemCount: number
}

/** What a creator has made of a collection, for the service. */
export interface CollectionEdit {
  key: string
  /** The account that made it. */
  owner?: Id
  /** Empty while the collection is new. */
  id: Id
  /** Only when it was changed. */
  name?: string
  /** How many items it then holds. */
  itemCount?: number
  contents: CollectionContent[]
  /** The service may have made the new collection, though its answer never came. */
  wasSent?: boolean
}

export interface CollectionContent {
  type: FeedEntry['type']
  /** Of the product or the post. */
  sourceId: Id
  isDeleted: boolean
  uniqueCode?: Id
  feedCreateTime?: string
}

/** One page of a collection's entries. */
export interface CollectionPage {
  data: { id: Id; data: FeedEntry[] }
  page?: Pagination
}

export interface SocialMedia {
  id: Id
  mediaType: 'IMAGE' | 'VIDEO' | 'CAROUSEL_ALBUM' | 'AUDIO'
  mediaUrl: string
  thumbnailUrl: string
  caption: string
  permalink: string
  /** Only "PostTypesDisplay" can be imported. */
  status: string
  width: number
  height: number
  type: string
}
