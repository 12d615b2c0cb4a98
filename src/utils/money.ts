import type { Cents } from '@/types/common'

// Money and counts as texts, without a symbol. Decimals are worked out on whole numbers, so that 0.1 + 0.2 reads 0.3.

/** What she has earned, to the cent: "1,234.50", "1,234.00". Rounds. */
export function formatAmount(cents: Cents) {
  const [whole = '', fraction] = (Math.round(cents) / 100).toFixed(2).split('.')
  return `${grouped(whole, ',')}.${fraction}`
}

/** What products cost and pay: "1,234.50", "1,234". Cuts. */
export const dollars = (cents: Cents | string | undefined) => number_format(cents, 2, '.', ',', formatObj)

/** Sums on Home's cards: "1.23K". Shortens. */
export const compactDollars = (cents: Cents) => (cents < 100_000 ? (cents / 100).toFixed(2) : compact(cents / 100))

/** Counts on Home's cards. */
export const compactCount = (count: number) => (count < 1000 ? String(rounded(count)) : compact(count))

/** Thousands as "K", millions as "M". */
function compact(value: number) {
  if (value >= 1_000_000) return `${rounded(value / 1_000_000).toFixed(2)}M`
  const thousands = rounded(value / 1000).toFixed(2)
  return thousands === '1000.00' ? '1M' : `${thousands}K`
}

/** Two decimals, halves up as the digits read: 1.235 gives 1.24, which binary arithmetic would miss. */
const rounded = (value: number) => Number(`${Math.round(Number(`${value}e2`))}e-2`)

type Numeric = number | string | undefined
type Operation = '+' | '-' | '*' | '/'
type Scaling = { case: Operation; number: Numeric }

const fractionLength = (value: Numeric) => String(value ?? '').split('.')[1]?.length ?? 0
const withoutPoint = (value: Numeric) => Number(String(value ?? '').replace('.', ''))

/** The exact product. */
export const integer = (a: Numeric, b: Numeric) =>
  (withoutPoint(a) * withoutPoint(b)) / 10 ** (fractionLength(a) + fractionLength(b))

export function floatCalculation(a: Numeric, operation: string, b: Numeric) {
  const scale = 10 ** Math.max(fractionLength(a), fractionLength(b))
  if (operation === '+') return (integer(a, scale) + integer(b, scale)) / scale
  if (operation === '-') return (integer(a, scale) - integer(b, scale)) / scale
  if (operation === '*') return integer(a, b)
  if (operation === '/') return integer(a, scale) / integer(b, scale)
  return false
}

/** Turns cents into dollars. */
export const formatObj: Scaling = { case: '/', number: '100' }

/** Whole part and fraction. What lies beyond the second decimal is cut, never rounded. */
function split(number: Numeric, decimals: number, scaling?: Scaling) {
  const value = scaling ? floatCalculation(number, scaling.case, scaling.number) : number
  const read = Number(String(value ?? '').replace(/[^\d+\-Ee.]/g, ''))
  const cut = Number(String(Number.isFinite(read) ? read : 0).replace(/(\.\d\d).*/, '$1'))
  const [whole = '', fraction = ''] = String(decimals ? cut : Math.round(cut)).split('.')
  return { whole, fraction }
}

const grouped = (whole: string, separator: string) => whole.replace(/\B(?=(\d{3})+(?!\d))/g, separator)

/** "1,234.50", but "1,234" for a whole number. */
export function number_format(number: Numeric, decimals = 0, point = '.', separator = ',', scaling?: Scaling) {
  const { whole, fraction } = split(number, decimals, scaling)
  return grouped(whole, separator) + (fraction && point + fraction.padEnd(decimals, '0'))
}

/** "1,234.50"; with `repair` a whole number gets its zeros too. */
export function data_format(form: { number: Numeric; decimals: number; isFlexed?: Scaling; repair?: boolean }) {
  const { whole, fraction } = split(form.number, form.decimals, form.isFlexed)
  const filled = form.repair ? fraction.padEnd(form.decimals, '0') : fraction
  return grouped(whole, ',') + (filled && `.${filled}`)
}

/** "1.99K" for 1999. Below a thousand the count stays as it is. */
export function getproductOrClickFormat<Count extends Numeric>(count: Count) {
  const [size, unit] = Number(count) >= 1_000_000 ? [1_000_000, 'M'] : [1000, 'K']
  if (!(Number(count) >= 1000)) return count
  return data_format({ number: count, decimals: 2, isFlexed: { case: '/', number: size }, repair: true }) + unit
}
