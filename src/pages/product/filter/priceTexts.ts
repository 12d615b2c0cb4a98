import { latinDigits } from '@/utils/latinDigits'

export interface PriceTexts {
  min: string
  max: string
}

interface Bounds {
  minsVal: number
  maxsVal: number
}

const LONGEST = 7

/** What is left of typed text: a whole number of dollars, or nothing. */
export function wholeDollars(typed: string) {
  const digits = latinDigits(typed).replace(/\D/g, '').slice(0, LONGEST)
  return digits && String(Number(digits))
}

/** What a price filter says; a side of 0 is open. */
export function rangeOf({ min, max }: PriceTexts) {
  const [from, to] = [Number(min), Number(max)]
  return to && from > to ? { min: to, max: from } : { min: from, max: to }
}

/** Both fields after one was left: held within the prices of the list, where they are known, and in order. */
export function settled(texts: PriceTexts, left: keyof PriceTexts, { minsVal, maxsVal }: Bounds): PriceTexts {
  if (!texts[left]) return texts
  const other = texts[left === 'min' ? 'max' : 'min']
  let value = Number(texts[left])
  if (maxsVal && (left === 'min' || other)) value = Math.max(value, minsVal)
  if (maxsVal && (left === 'max' || other)) value = Math.min(value, maxsVal)

  const { min, max }: PriceTexts = { ...texts, [left]: String(value) }
  return min && max && Number(min) > Number(max) ? { min: max, max: min } : { min, max }
}
