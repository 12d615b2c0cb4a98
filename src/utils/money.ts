import type { Cents } from '@/types/common'

/** Money as products and commissions show it: whole dollars bare, others with both cent digits; no symbol. */
export function dollars(cents: Cents | string | undefined) {
  const whole = Math.trunc(Number(cents)) || 0
  // the system's own formatting would take a good part of Home's first drawing
  return (whole / 100).toFixed(whole % 100 ? 2 : 0).replace(/\B(?=(\d{3})+(?!\d))/g, ',')
}
