import type { TemplateTime, TimeZoneEntry } from '@/types/template'
import { getZone } from '@/utils/getZone'
import { zoneOffset } from '@/utils/zoneOffset'

// Pickers show and choose times on the device's own clock. The creator means what that clock shows, but in the zone of
// her link, so that a time is stored less that zone's offset from UTC.

const MINUTE = 60_000
const DAY = 24 * 60 * MINUTE

/**
 * The offset by which a time is moved, taken where it then stands. Near a change of the clocks two come into question:
 * in the hour that is repeated both fit, in the one that is skipped neither does.
 */
function fittingOffset(time: number, way: 1 | -1, offsetAt: (time: number) => number) {
  const near = [offsetAt(time - DAY), offsetAt(time + DAY)]
  const less = Math.min(...near)
  return offsetAt(time + way * less * MINUTE) === less ? less : Math.max(...near)
}

/** Minutes that a zone is ahead of UTC when its clocks show what the device's clock shows at `shown`. */
export function getUtcOffset(tz: string | undefined, shown: number) {
  if (!tz) return 0
  const clock = shown - new Date(shown).getTimezoneOffset() * MINUTE
  return fittingOffset(clock, -1, moment => zoneOffset(tz, moment))
}

/** "UTC+5:30 Kolkata", as it is at a time: many zones change their clocks twice a year. */
export function getTimeZone({ tz, label }: TimeZoneEntry, shown: number) {
  const offset = getUtcOffset(tz, shown)
  const sign = offset < 0 ? '-' : offset > 0 ? '+' : ''
  const minutes = `${Math.abs(offset) % 60}`.padStart(2, '0')
  return `UTC${sign}${Math.floor(Math.abs(offset) / 60)}:${minutes} ${label}`
}

/** In days: summer time and the time without it both last longer than a quarter of a year. */
const QUARTERS = [0, 91, 182, 273]

/** The device's zone in the list; else one whose clocks go the same all year, or at least at that time. */
export function getLocalTimeZone(zones: TimeZoneEntry[], shown: number) {
  const here = getZone()
  const goingAsHere = (days: number[]) => {
    const offsetsOf = (tz: string) => days.map(day => getUtcOffset(tz, shown + day * DAY)).join()
    const offsets = offsetsOf(here)
    return zones.find(({ tz }) => offsetsOf(tz) === offsets)
  }
  const local = zones.find(({ tz }) => tz === here) ?? goingAsHere(QUARTERS) ?? goingAsHere([0])
  return local?.value ?? '1'
}

/** By name; 0 is none. The first gives the offset for all of them, or the present when it is not set. */
type Times<Name extends string, Time> = Record<Name, Time>

const move = <Name extends string, Time extends string | number>(times: Times<Name, Time>, by: number) =>
  Object.fromEntries(
    Object.entries<Time>(times).map(([name, time]) => [name, Number(time) && Number(time) + by]),
  ) as Times<Name, number>

const firstOf = (times: Times<string, string | number>) => Number(Object.values(times)[0])

export function storedTimes<Name extends string>(shown: Times<Name, number>, tz?: string) {
  const stored = move(shown, -getUtcOffset(tz, firstOf(shown) || Date.now()) * MINUTE)
  return Object.fromEntries(Object.entries<number>(stored).map(([name, time]) => [name, time && `${time}`])) as Times<
    Name,
    TemplateTime
  >
}

/** The times that `storedTimes` turns into these, also around a change of the clocks. */
export function shownTimes<Name extends string>(stored: Times<Name, string | number>, tz?: string) {
  const first = firstOf(stored)
  const offsetAt = (shown: number) => getUtcOffset(tz, shown)
  return move(stored, (first ? fittingOffset(first, 1, offsetAt) : offsetAt(Date.now())) * MINUTE)
}
