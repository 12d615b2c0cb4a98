import type { Cents, Id, Seconds } from './common'

export interface MetricsFigures {
  impressions: number
  clicks: number
  orders: number
  commissions: Cents
}

/** A creator's figures for a span of days. */
export interface MetricsAnswer {
  total: MetricsFigures & { socialType: string[] }
  /** One series per name: Total, Instagram, TikTok, Youtube, Pinterest, Others. */
  daily: Record<string, { daily: (MetricsFigures & { date: Seconds })[] }>
  /** The newest orders, already part of `orders`. */
  newOrder: number
}

/** A page of a detail list; `total` sums the whole list. */
export interface MetricsList<Row> {
  data: Row[]
  pagination: { total: number }
  total: MetricsFigures
}

/** Rows count in the singular. */
export interface RowFigures {
  impression: number
  click: number
  order: number
  commission: Cents
}

export interface PostMetrics extends RowFigures {
  id: Id
  image: { originalUrl: string }
  publishDate: Seconds
}

export interface ProductMetrics extends RowFigures {
  productId: Id
  /** A plain address, may be empty. */
  image: string
  brand: string
  retailer: string
  productUrl: string
}

export interface LinkMetrics extends RowFigures {
  shortLink: string
}

type SortedBy = 'Impression' | 'Click' | 'Order' | 'Commission'
/** From high to low, or with "Asc" from low to high. */
export type MetricsSort = `SortType${SortedBy}${'' | 'Asc'}`
