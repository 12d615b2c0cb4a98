import type { Cents } from '@/types/common'

// The short figures of Home's cards.

/** Two decimals, halves up as the digits read: 1.235 gives 1.24, which binary arithmetic would miss. */
const rounded = (value: number) => Number(`${Math.round(Number(`${value}e2`))}e-2`)

/** Thousands as "K", millions as "M". */
function compact(value: number) {
  if (value >= 1_000_000) return `${rounded(value / 1_000_000).toFixed(2)}M`
  const thousands = rounded(value / 1000).toFixed(2)
  return thousands === '1000.00' ? '1M' : `${thousands}K`
}

export const compactCount = (count: number) => (count < 1000 ? String(rounded(count)) : compact(count))

export const compactDollars = (cents: Cents) => (cents < 100_000 ? (cents / 100).toFixed(2) : compact(cents / 100))
