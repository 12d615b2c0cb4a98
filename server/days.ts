import type { Seconds } from '@/types/common'

const DAY = 24 * 3600
const UTC_PLUS_8 = 8 * 3600

/** The figures count by calendar dates of UTC+8, each named by 00:00 UTC of that date. */
export const startOfDay = (time: Seconds) => Math.floor((time + UTC_PLUS_8) / DAY) * DAY
