/*
 * Checks the date texts and the breakdown of a remaining time.
 */
import { dayText, getTaskTime, toDate } from './dateText'
import { getRemainingime, getRemainingimeDistance, getRemainingimeDistance2 } from './remainingTime'

/**
 * Built from local parts, as `toDate` reads them, so the expected texts hold in any time zone;
 * month 0 is January.
 */
const moment = new Date(2022, 0, 5, 9, 7, 3, 45).getTime()

// Only the first run of a letter is filled, so "SSS" stays after "S" became 45. 10000 is the last
// value that gives no text.
test.each([
  [toDate(moment), '2022-01-05 09:07:03'],
  [toDate(moment, 'yy/M/d h q S SSS'), '22/1/5 9 1 45 SSS'],
  [toDate(10000), ''],
  [getTaskTime('Wed Jan 05 10:20:30 CST 2022'), toDate(Date.UTC(2022, 0, 5, 2, 20, 30)).replace(' 0', ' ')],
  [getTaskTime(''), ''],
  [dayText(moment / 1000), 'Jan 5, 2022'],
  [dayText(moment), 'Jan 5, 2022'],
  [dayText(0), ''],
  [dayText(1e18), ''],
])('writes %s', (text, expected) => {
  expect(text).toBe(expected)
})

test('breaks a remaining time down', () => {
  expect(getRemainingimeDistance(3661)).toEqual([0, '00', '00', '01', '01', '01'])
  expect(getRemainingimeDistance(40 * 86400)).toEqual([0, '01', 40, '00', '00', '00'])
  expect(getRemainingime(2, 1)).toEqual(['0', '0', '0', '0', '0', '0'])
  expect(getRemainingimeDistance2(30000)).toEqual([0, 1])
  expect(getRemainingimeDistance2(3720000)).toEqual([1, 2])
})
