import type { MetricsFigures } from '@/types/metrics'
import { startOfDay } from './days'
import { now, type Visit } from './world'

/** A visit of today. Which post led to it is not known. */
export const newVisit = (more: Partial<MetricsFigures & Pick<Visit, 'shortLink'>>): Visit => ({
  day: startOfDay(now()),
  platform: 'Others',
  postId: '',
  productId: '',
  shortLink: '',
  impressions: 0,
  clicks: 0,
  orders: 0,
  commissions: 0,
  ...more,
})
