import dayjs from 'dayjs'
import type { Seconds } from '@/types/common'

const twoDigits = (value: number) => `0${value}`.slice(-2)

/** Fills a pattern such as "yyyy-MM-dd hh:mm:ss" in the device's time zone. */
export function toDate(milliseconds: number, pattern = 'yyyy-MM-dd hh:mm:ss') {
  if (!(milliseconds > 10000)) return ''
  const date = new Date(milliseconds)
  const parts: [run: RegExp, value: number][] = [
    [/M+/, date.getMonth() + 1],
    [/d+/, date.getDate()],
    [/h+/, date.getHours()],
    [/m+/, date.getMinutes()],
    [/s+/, date.getSeconds()],
    [/q+/, Math.floor(date.getMonth() / 3) + 1],
    [/S+/, date.getMilliseconds()],
  ]
  return parts.reduce(
    (text, [run, value]) => text.replace(run, ({ length }) => (length === 1 ? `${value}` : `00${value}`.slice(-2))),
    pattern.replace(/y+/i, ({ length }) => `${date.getFullYear()}`.slice(-length)),
  )
}

/** A larger number of seconds lies thousands of years ahead: it counts milliseconds. */
const MOST_SECONDS = 1e11

const momentOf = (time: number) => dayjs(time < MOST_SECONDS ? time * 1000 : time)

/** "Mar 5, 2023"; nothing for a day that the services don't know, or that no calendar has. */
export function dayText(time: Seconds) {
  const day = momentOf(time)
  return time > 0 && day.isValid() ? day.format('MMM D, YYYY') : ''
}

/** "Mar 5, 2023 4:07 PM"; nothing for what names no moment. Some services write it as a number. */
export function timeText(written: string | number) {
  const count = Number(written)
  const time = count ? momentOf(count) : dayjs(written || null)
  return time.isValid() ? time.format('MMM D, YYYY h:mm A') : ''
}

/** Seconds since 1970; NaN when the text names no date. */
export const toTimestamp = (text: string) => new Date(text).getTime() / 1000

/** A server's "Wed Jan 05 10:20:30 CST 2022", which is always the time eight hours east of UTC. */
export function getTaskTime(text?: string) {
  if (!text) return ''
  const [weekday, month, day, time, , year] = text.trim().split(' ')
  const date = new Date(`${weekday} ${month} ${day} ${year} ${time} GMT+0800`)
  const days = [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-')
  return `${days} ${date.getHours()}:${twoDigits(date.getMinutes())}:${twoDigits(date.getSeconds())}`
}
