import { getZone } from '@/utils/getZone'
import { getLocalTimeZone, getTimeZone, shownTimes, storedTimes } from './timeZones'

jest.mock('@/utils/getZone', () => ({ getZone: jest.fn() }))

// iPhones mix up the parts of a date.
Intl.DateTimeFormat.prototype.formatToParts = () => []

const HOUR = 3_600_000
const at = (text: string) => new Date(text).getTime()

test.each([
  ['America/New_York', '2026-03-08T02:00'],
  ['America/New_York', '2026-11-01T02:00'],
  ['Pacific/Auckland', '2026-09-27T02:00'],
  ['Pacific/Auckland', '2026-04-05T03:00'],
  ['Asia/Kolkata', '2026-03-08T02:00'],
])('in %s a time reads the same after it was stored, also near the change at %s', (tz, change) => {
  // the clocks jump over the hour after a change in spring
  const isSkipped = (hours: number) => hours >= 0 && hours < 1 && /-03-|-09-/.test(change)
  for (let hours = -48; hours <= 48; hours += 0.5) {
    if (isSkipped(hours)) continue
    const shown = { start: at(change) + hours * HOUR, end: at(change) + 100 * 24 * HOUR, other: 0 }
    expect(shownTimes(storedTimes(shown, tz), tz)).toEqual(shown)
  }
})

test('times are stored less the offset that the zone has at the first of them, or now', () => {
  jest.useFakeTimers({ now: at('2026-12-24') })
  const shown = { start: at('2026-01-10T10:00'), end: at('2026-07-10T10:00') }
  expect(storedTimes(shown, 'America/New_York')).toEqual({
    start: `${shown.start + 5 * HOUR}`,
    end: `${shown.end + 5 * HOUR}`,
  })
  const later = { start: 0, end: shown.end }
  expect(storedTimes(later, 'America/New_York')).toEqual({ start: 0, end: `${shown.end + 5 * HOUR}` })
  expect(shownTimes(storedTimes(later, 'America/New_York'), 'America/New_York')).toEqual(later)
  jest.useRealTimers()
})

test.each([
  ['America/New_York', '2026-03-08T01:59', 'UTC-5:00 X'],
  ['America/New_York', '2026-03-08T03:00', 'UTC-4:00 X'],
  ['Europe/Berlin', '2026-10-25T01:59', 'UTC+2:00 X'],
  ['Europe/Berlin', '2026-10-25T03:00', 'UTC+1:00 X'],
  ['Australia/Sydney', '2026-12-31T23:59', 'UTC+11:00 X'],
  ['America/St_Johns', '2026-01-10T00:00', 'UTC-3:30 X'],
  ['Asia/Kolkata', '2026-01-10T12:00', 'UTC+5:30 X'],
  ['UTC', '2026-01-10T00:00', 'UTC0:00 X'],
  ['Europe/Nowhere', '2026-01-10T00:00', 'UTC0:00 X'],
])('%s at %s is called %s', (tz, time, name) => {
  expect(getTimeZone({ value: '1', tz, label: 'X' }, at(time))).toBe(name)
})

test.each([
  ['Africa/Lagos', 'the same', ['Europe/Berlin', 'Africa/Lagos']],
  ['America/Bogota', 'one without summer time either', ['America/New_York', 'America/Lima']],
  ['America/Bogota', 'one that goes the same now', ['Asia/Tokyo', 'America/New_York']],
  ['Asia/Kathmandu', 'the first', ['Asia/Tokyo', 'Europe/Berlin']],
])('a new link made in %s gets %s', (timeZone, wanted, names) => {
  jest.mocked(getZone).mockReturnValue(timeZone)
  const zones = names.map((tz, place) => ({ value: `${place + 1}`, tz, label: '' }))
  expect(getLocalTimeZone(zones, at('2026-12-15'))).toBe(wanted === 'the first' ? '1' : '2')
})
