import type { Seconds } from '@/types/common'

const DAY = 24 * 60 * 60
/** Statistics count their days in the zone eight hours east. */
const ZONE = 8 * 60 * 60

/** The statistics' day that holds a moment, as they name it: 00:00 UTC of that date. */
export const metricsDay = (time: Seconds) => Math.floor((time + ZONE) / DAY) * DAY
