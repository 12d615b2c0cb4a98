import type { Cents } from '@/types/common'

/** "1,234.50", without a symbol. */
export const formatAmount = (cents: Cents) =>
  (cents / 100).toLocaleString('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 })
