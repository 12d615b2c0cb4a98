// What can be chosen for the times of a link and of the page's redirection, given the others. 0 is a time not set.

/** One end of a span. */
export type Side = 'start' | 'end'

export interface TimeChoice {
  /** Where the picker opens. */
  date: Date
  minimumDate: Date
  maximumDate?: Date
}

interface LinkTimes {
  scheduleStartTime: number
  scheduleEndTime: number
  leapStartTime: number
  leapEndTime: number
}

/** Pickers know no seconds. */
const thisMinute = () => Math.floor(Date.now() / 60_000) * 60_000

/** The others may have passed: then the latest that they allow is all there is to choose. */
const choice = (opening: number, least: number, most = 0): TimeChoice => ({
  date: new Date(opening),
  minimumDate: new Date(most ? Math.min(least, most) : least),
  maximumDate: most ? new Date(most) : undefined,
})

/** When a link shows. It leads elsewhere only within that span, and a start that has passed may stay. */
export function scheduleChoice(side: Side, times: LinkTimes, now = thisMinute()) {
  const { scheduleStartTime: start, scheduleEndTime: end, leapStartTime, leapEndTime } = times
  if (side === 'end') return choice(end || start || now, leapEndTime || start || now)
  return choice(start || now, Math.min(start || now, now, leapStartTime || now), leapStartTime || end)
}

/** When a link leads elsewhere. */
export function redirectionChoice(side: Side, times: LinkTimes, now = thisMinute()) {
  const { scheduleStartTime, scheduleEndTime, leapStartTime: start, leapEndTime: end } = times
  if (side === 'end') return choice(end || start || now, start || Math.max(scheduleStartTime, now), scheduleEndTime)
  return choice(start || now, scheduleStartTime || Math.min(start || now, now), end || scheduleEndTime)
}

/** When the whole page leads elsewhere: for at least a minute. */
export function pageRedirectChoice(side: Side, start: number, end: number, now = thisMinute()) {
  if (side === 'end') return choice(end || start || now, (start || now) + 60_000)
  return choice(start || now, Math.min(start || now, now), end)
}
