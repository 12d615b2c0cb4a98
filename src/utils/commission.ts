import type { Commission } from '@/types/product'
import { dollars } from './money'

// What a creator earns with a product, as texts. Retailers pay a share of the price or a fixed amount.

type CommissionTerms = Partial<Commission> | undefined

const symbol = (terms: CommissionTerms) => terms?.currencySymbol || '$'
const isShare = (terms: CommissionTerms) => terms?.commissionType === 'Percentage'

/** The most that one sale can earn. */
export function getEarnings(terms: CommissionTerms, price: number | undefined) {
  const amount = dollars(terms?.commissionAmountMax)
  if (isShare(terms)) return symbol(terms) + amount
  return `Up to ${symbol(terms)}${price === 0 ? (terms?.commissionMax ?? 0) : amount}`
}

/** The rate of a retailer that pays a share, else the amount. */
export function getCommissionView(terms: CommissionTerms, price: number | undefined, asPercent: boolean) {
  if (isShare(terms) && (asPercent || price === 0)) return `${terms?.commissionMax ?? 0}%`
  if (price === 0) return `${symbol(terms)}${terms?.commissionMax ?? 0}`
  return symbol(terms) + dollars(terms?.commissionAmountMax)
}

/** Whether the rate says more than the amount, so that a tip explains it. */
export const showCovertTip = (terms: CommissionTerms, price: number | undefined) => isShare(terms) && price !== 0
