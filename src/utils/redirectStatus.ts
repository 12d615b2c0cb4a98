import type { BioRedirectRecord } from '@/types/redirect'

export const REDIRECT_STATUS = { DEFAULT: 0, WAIT: 1, ASSERTING: 2 } as const
export type RedirectStatus = (typeof REDIRECT_STATUS)[keyof typeof REDIRECT_STATUS]

const MINUTE = 60_000

/** A moment in the form in which the times of pages and links are stored: shifted by the device's offset from UTC. */
export const asStored = (time: number) =>
  Math.floor(time / MINUTE) * MINUTE + new Date(time).getTimezoneOffset() * MINUTE

/** Whether a redirection waits or runs; nothing when there is none, or none any more. */
export function redirectStatus({ redirectUrl, startTime, endTime }: BioRedirectRecord, time = Date.now()) {
  if (!redirectUrl || !startTime || !endTime) return undefined
  const now = asStored(time)
  const [start, end] = [Number(startTime), Number(endTime)]
  if (now > end) return undefined
  if (now < start) return REDIRECT_STATUS.WAIT
  return start <= now && now <= end ? REDIRECT_STATUS.ASSERTING : REDIRECT_STATUS.DEFAULT
}
