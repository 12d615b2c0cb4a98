// No screen uses this.

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR
const MONTH = 30 * DAY
const YEARS = 30 * 365 * DAY

/** 5 becomes "05". */
export const toNormal = (count: number) => (count < 10 ? `0${count}` : count)

/** Spans of 30 years, months of 30 days, days, then the hours, minutes and seconds that the days leave. */
export function getRemainingime(start: number, end: number) {
  const span = end - start
  if (span < 0) return Array.from('000000')
  return [
    Math.floor(span / YEARS),
    toNormal(Math.floor(span / MONTH)),
    toNormal(Math.floor(span / DAY)),
    toNormal(Math.floor((span % DAY) / HOUR)),
    toNormal(Math.floor((span % HOUR) / MINUTE)),
    toNormal(Math.round((span % MINUTE) / SECOND)),
  ]
}

export const getRemainingimeDistance = (seconds: number) => getRemainingime(0, seconds * SECOND)

/** Hours and minutes; the last minute counts until it is over. */
export const getRemainingimeDistance2 = (span: number) => [
  Math.floor((span % DAY) / HOUR),
  span <= MINUTE ? 1 : Math.floor((span % HOUR) / MINUTE),
]
