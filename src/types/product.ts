import type { Cents, Id, Pagination } from './common'

export interface Product {
  sku: {
    /** Digits below 2^53: feed requests send them back as numbers. */
    skuProductId: Id
    spuProductId: Id
    skuId: string
    spuId: string
    title: string
    brandName: string
    /** Equals the `brandName` of its retailer. */
    siteName: string
    description: string
    canonicalUrl: string
    stdCateId: Id
    stdSubCateId: Id
    stdCateName: string
    stdSubCateName: string
    price: { price: Cents; msrp: Cents; discount: number; symbol: string; currency: string }
    resource: { medias: ProductMedia[] }
  }
  commission: Commission
  /** The terms of a product that is recommended beside a converted link; the app has them in `commission` as well. */
  commissionV2?: Commission
  from: '' | 'Converts'
  /** Empty when the app builds the address itself. */
  shortUrl: string
  isCollect: boolean
  existInPost?: boolean
  sourceSku?: { skuProductId: Id }
  /** Ticked on this device. */
  checked?: boolean
  /** Being taken out of its post. */
  fetchingProductDelete?: boolean
}

/** Addresses stand at both levels. */
export type ProductMedia = { detail: Picture; text: string; isDefault: boolean } & Partial<Picture> & {
    /** The tile that adds a picture, while a product is edited. */
    isButton?: boolean
  }

export interface Picture {
  '@type'?: string
  id: string
  originalUrl: string
  largeUrl: string
  mediumUrl: string
  smallUrl: string
  width: number
  height: number
  /** Only on pictures that the creator uploaded. */
  nanoid?: string
}

export interface Commission {
  /** "Percentage", "Amount", or another text where neither is known. */
  commissionType: string
  /** 0 where a shop pays nothing; missing where nobody knows. */
  commissionMax?: number | string
  commissionAmountMax: Cents
  currencySymbol: string
  currencyCode: string
  countries?: string[]
  lockDescription: string
  detail: RateRow[]
}

export interface RateRow {
  rate: string
  condition: string
  /** Names joined by commas. */
  country: string
}

export interface AddProductEntry {
  from: 'ProductFromWarehouse' | 'ProductFromConvert'
  skuId: number
  spuId: number
  canonicalUrl: string
  productInfo: {
    title: string
    brandName: string
    desc: string
    images: { medias: ProductMedia[] }
    price: { currency: string; msrp: Cents; price: Cents; discount: number; symbol: string }
    retailer: ''
    siteName: string
  }
}

export type ProductSort =
  'SortTypeDefault' | 'SortTypeEarningsHighToLow' | 'SortTypePriceHighToLow' | 'SortTypePriceLowToHigh'

/** What the filters and the sort order ask for. */
export interface ProductSearchParams {
  attributes: { key: string; values: string[] }[]
  brands: string[]
  retailers: string[]
  categoryIds: Id[]
  /** Percent; a `max` of 0 is open. */
  discount: { min: number; max: number }[]
  /** 0 is open. */
  price: { min: Cents; max: Cents }
  sort: ProductSort
  filtration: 'Filtration'
  postId: Id | 0
}

export interface ProductSearch extends ProductSearchParams {
  pageSize: number
  cursor: string
  page?: 1
  query?: string
  postImageUrls?: string[]
}

export interface ProductPage {
  data: Product[]
  pagination: Pagination
  allAddedToPost: boolean
  categories: Category[]
  brands: Brand[]
  retailers: Retailer[]
  price: { min: Cents; max: Cents }
  /** Only for the saved products: how many there are, unfiltered. */
  collectTotal?: number
}

/** At most four levels deep. */
export interface Category {
  id: Id
  name: string
  children: Category[]
}

export interface Brand {
  id: Id
  brandName: string
}

export interface Retailer {
  id: Id
  brandName: string
  domain: string
  link: string
  method: 'Percentage' | 'Amount'
  currencySymbol: string
  displayCommissionRate: string
  maxCommissionRate: string
  priority: string
  isTop: boolean
  country: string[]
  detail: RateRow[]
  lockDescription: string
  metadata: { updatedTime: string }
}

export interface RetailerPage {
  data: Retailer[]
  pagination?: Omit<Pagination, 'cursor'> & {
    /** Of the retailers in it. */
    method?: Retailer['method']
    /** How many the search finds of each method. */
    rateCount?: number
    amountCount?: number
  }
}

/** What a product address turns into. */
export interface ConvertAnswer {
  data: Product
  recommends: Product[]
  existInPost: boolean
  allRecommendInPost: boolean
}
