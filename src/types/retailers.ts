import type { Retailer } from './product'

/** One block of the Retailers tab. */
export interface RetailerFloor {
  /** Floors of any other kind are not drawn. */
  templateType: 'AppRetailerBanner' | 'AppRetailerTemplate1' | 'AppRetailerTemplate2' | 'AppRetailerTemplate3' | string
  data: { resources: (SubBanner | RetailerCollection)[] }
}

/** A slide of the banner. */
export interface SubBanner {
  '@type': string
  image: string
  /** Leads to the retailer that the slide stands for. */
  link: string
  /** Empty when there is nothing more to view. */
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
