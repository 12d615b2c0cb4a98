import { metricsDate, metricsDay, momentOn } from './metricsDay'

test.each([
  ['2024-01-10T10:00:00Z', '2024-01-10'],
  ['2024-01-10T15:59:59Z', '2024-01-10'],
  ['2024-01-10T20:00:00Z', '2024-01-11'],
])('%s belongs to %s', (time, date) => {
  expect(metricsDay(Date.parse(time) / 1000)).toBe(Date.parse(date) / 1000)
  expect(momentOn(metricsDate(Date.parse(time)))).toBe(Date.parse(date))
})
