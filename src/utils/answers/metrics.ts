import type { LinkMetrics, MetricsAnswer, MetricsList, PostMetrics, ProductMetrics } from '@/types/metrics'
import { listOf, mapOf, number, type Reader, recordOf, text } from '@/utils/read'

const figures = { impressions: number, clicks: number, orders: number, commissions: number }

export const metricsAnswer = recordOf<MetricsAnswer>({
  total: recordOf({ ...figures, socialType: listOf(text) }),
  daily: mapOf(recordOf({ daily: listOf(recordOf({ ...figures, date: number })) })),
  newOrder: number,
})

export const metricsListOf = <Row>(row: Reader<Row>): Reader<MetricsList<Row>> =>
  recordOf<MetricsList<Row>>({
    data: listOf(row),
    pagination: recordOf({ total: number }),
    total: recordOf(figures),
  })

const rowFigures = { impression: number, click: number, order: number, commission: number }

export const postMetrics = recordOf<PostMetrics>({
  ...rowFigures,
  id: text,
  image: recordOf({ originalUrl: text }),
  publishDate: number,
})

export const productMetrics = recordOf<ProductMetrics>({
  ...rowFigures,
  productId: text,
  image: text,
  brand: text,
  retailer: text,
  productUrl: text,
})

export const linkMetrics = recordOf<LinkMetrics>({ ...rowFigures, shortLink: text })
