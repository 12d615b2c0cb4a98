import type { Commission, Product } from '@/types/product'
import { dollars } from './money'

// What a creator earns with a product, and what it costs, as texts. Retailers pay a share of the price or a fixed amount.

type CommissionTerms = Partial<Commission> | undefined

const symbol = (terms: CommissionTerms) => terms?.currencySymbol || '$'
const isShare = (terms: CommissionTerms) => terms?.commissionType === 'Percentage'

/** What stands before the figure of `getCommissionView`, and in the tip before the rate. */
export function showEstTitle(terms: CommissionTerms, price: number | undefined): { title: string; desc?: string } {
  const isKnown = isShare(terms) || terms?.commissionType === 'Amount'
  if (isKnown && price === 0) return { title: 'Est. commission:up to ' }
  return { title: 'Est.earning: ', desc: isShare(terms) ? 'Est. commission:up to ' : undefined }
}

/** The rate of a retailer that pays a share, else the amount. */
export function getCommissionView(terms: CommissionTerms, price: number | undefined, asPercent = false) {
  if (isShare(terms) && (asPercent || price === 0)) return `${terms?.commissionMax || 0}%`
  if (price === 0) return `${symbol(terms)}${terms?.commissionMax || 0}`
  return symbol(terms) + dollars(terms?.commissionAmountMax)
}

/** Whether the rate says more than the amount, so that a tip explains it. */
export const showPercentage = (terms: CommissionTerms, price: number | undefined) => isShare(terms) && price !== 0

/** The most that one sale can earn, as the answer to a converted link tells it. */
export function getEarnings(terms: CommissionTerms, price: number | undefined) {
  const amount = dollars(terms?.commissionAmountMax)
  if (isShare(terms)) return symbol(terms) + amount
  return `Up to ${symbol(terms)}${price === 0 ? terms?.commissionMax || 0 : amount}`
}

type Priced = { sku?: { price?: Partial<Product['sku']['price']> } } | undefined

/** Whether the list price is shown, struck through, beside the current one. */
export function estimateShowPrice(product: Priced) {
  const { discount = 0, msrp = 0, price = 0 } = product?.sku?.price ?? {}
  return discount >= 1 && msrp > price
}

/** "-20%" */
export function getDiscount(product: Priced) {
  const discount = product?.sku?.price?.discount ?? 0
  return discount >= 1 ? `-${discount}%` : undefined
}
