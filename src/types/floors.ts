import type { Id } from './common'
import type { Product, Retailer } from './product'

// What the shop's editors arrange on top of the store and on the Retailers tab. Floors of unknown types are not drawn.

export interface StoreFloor {
  id: Id
  /** Banners, large cards, small cards. */
  type: 'BannerType1' | 'BannerType2' | 'BannerType3' | (string & {})
  title: string
  /** A web address when `linkType` is "LinkTypeH5", else the id of an activity. */
  link: string
  linkType: string
  banners?: { image: string; title: string; link: string; linkType: string }[]
  products?: { data: Product }[]
}

/** A part of an activity's products. */
export interface ActivityTab {
  id: Id
  title: string
}

export interface RetailerFloor {
  templateType:
    | 'AppRetailerBanner'
    | 'AppRetailerTemplate1'
    | 'AppRetailerTemplate2'
    | 'AppRetailerTemplate3'
    | (string & {})
  /** Slides of the banner, else one collection. */
  data: { resources: (RetailerSlide | RetailerCollection)[] }
}

export interface RetailerSlide {
  '@type': string
  image: string
  /** Leads to the retailer that the slide stands for. */
  link: string
  /** Empty when there is nothing more to see. */
  landingPic: string
}

export interface RetailerCollection {
  '@type': string
  title: string
  retailers: RetailerCollectionEntry[]
}

export interface RetailerCollectionEntry {
  rank: number
  picture: string
  description: string
  promotionCode: string
  data: Retailer
}
