import type { Cents, Seconds } from './common'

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
