import type { MetricsAnswer, MetricsFigures } from '@/types/metrics'
import { listOf, mapOf, number, recordOf, text } from '@/utils/read'

const figures = { impressions: number, clicks: number, orders: number, commissions: number }

export const metricsAnswer = recordOf<MetricsAnswer>({
  total: recordOf<MetricsAnswer['total']>({ ...figures, socialType: listOf(text) }),
  daily: mapOf(recordOf({ daily: listOf(recordOf<MetricsFigures & { date: number }>({ ...figures, date: number })) })),
  newOrder: number,
})
