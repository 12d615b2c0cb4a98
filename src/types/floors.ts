import type { Id } from './common'
import type { Product, Retailer } from './product'

/** A part of the store's home page, arranged by the shop's editors. */
export interface StoreFloor {
  id: Id
  /** Floors of other types are not drawn. */
  type: 'BannerType1' | 'BannerType2' | 'BannerType3' | (string & {})
  title: string
  /** A web address when `linkType` is "LinkTypeH5", else the id of an activity. */
  link: string
  linkType: string
  /** Of the first type. */
  banners?: { image: string; title: string; link: string; linkType: string }[]
  /** Of the two others. */
  products?: { data: Product }[]
}

/** Banners for the first template, one collection of retailers for the others. */
export interface RetailerFloor {
  templateType: 'AppRetailerBanner' | 'AppRetailerTemplate1' | 'AppRetailerTemplate2' | 'AppRetailerTemplate3'
  data: { resources: (SubBanner | RetailerCollection)[] }
}

export interface SubBanner {
  image: string
  link: string
  /** Empty when there is nothing more to see. */
  landingPic: string
}

export interface RetailerCollection {
  title: string
  retailers: { rank: number; picture: string; description: string; promotionCode: string; data: Retailer }[]
}
