import type { Id } from './common'
import type { Product } from './product'

/** One block on top of the store: banners, or a strip of products. */
export interface StoreFloor {
  id: Id
  /** Banners, large cards, small cards; floors of any other type are not drawn. */
  type: 'BannerType1' | 'BannerType2' | 'BannerType3' | string
  title: string
  /** A web address with "LinkTypeH5", else the id of an activity. */
  link: string
  linkType: string
  banners?: StoreBanner[]
  products?: { data: Product }[]
}

export interface StoreBanner {
  image: string
  title: string
  link: string
  linkType: string
}

/** A part of a campaign's products. */
export interface ActivityTab {
  id: Id
  title: string
}
