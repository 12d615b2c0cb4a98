import type { Cents } from '@/types/common'

/** Money as products and commissions show it: whole dollars bare, others with both cent digits; no symbol. */
export function dollars(cents: Cents | string | undefined) {
  const whole = Math.trunc(Number(cents)) || 0
  return (whole / 100).toLocaleString('en-US', {
    minimumFractionDigits: whole % 100 ? 2 : 0,
    maximumFractionDigits: 2,
  })
}
