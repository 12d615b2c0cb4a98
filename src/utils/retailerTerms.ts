import type { Retailer, RetailerPage } from '@/types/product'
import { timeText } from './dateText'

// What a retailer pays, as texts.

type Terms = Partial<Retailer>

/** "8%" or "$5" */
export function rateText({ method, currencySymbol = '', displayCommissionRate = '' }: Terms) {
  if (!displayCommissionRate) return ''
  if (method === 'Amount') return currencySymbol + displayCommissionRate
  return method === 'Percentage' ? `${displayCommissionRate}%` : displayCommissionRate
}

/** Names the figure. */
export function rateTitle({ method }: Terms) {
  if (method === 'Amount') return 'Est. earnings'
  return method === 'Percentage' ? 'Commission Rate' : ''
}

/** When the terms were changed last, if anybody knows. */
export const formatTime = ({ metadata }: Terms) => timeText(metadata?.updatedTime ?? '')

/** The terms as events tell them. */
export const termsData = (retailer: Terms) => ({
  retailer: retailer.brandName ?? '',
  rate: retailer.maxCommissionRate ?? '',
  updated: formatTime(retailer),
})

/** The terms have come into view. */
export const rateArea = (retailer: Terms) => ({
  eventName: 'retailer_rate_expo',
  spmCurr: 'vavorudi.retailer_det.rate_area',
  eventData: { ...termsData(retailer), commission_type: retailer.method ?? '' },
})

/** How many retailers the list has found that pay in one way. */
export const countOf = ({ pagination }: Partial<RetailerPage>, method: Retailer['method']) =>
  (method === 'Amount' ? pagination?.amountCount : pagination?.rateCount) ?? 0
