import type { Seconds } from '@/types/common'

const DAY = 24 * 60 * 60
/** Statistics count their days in the zone eight hours east. */
const ZONE = 8 * 60 * 60

/** The statistics' day that holds a moment, as they name it: 00:00 UTC of that date. */
export const metricsDay = (time: Seconds) => Math.floor((time + ZONE) / DAY) * DAY

/** Their days have 24 hours each, whatever the device's clock does. In milliseconds. */
export const daysAgo = (days: number) => Date.now() - days * DAY * 1000

/** The date of the statistics' day that holds a moment, for what shows and picks dates of the device. */
export function metricsDate(milliseconds: number) {
  const day = new Date(metricsDay(milliseconds / 1000) * 1000)
  return new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate())
}

/** A moment of the statistics' day that has the date. */
export const momentOn = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate())
