import { pageRedirectChoice, redirectionChoice, scheduleChoice } from './timeBounds'

const NOW = 1_000_000_000
const UNSET = { scheduleStartTime: 0, scheduleEndTime: 0, leapStartTime: 0, leapEndTime: 0 }
const ALL = { scheduleStartTime: NOW - 50, scheduleEndTime: NOW + 50, leapStartTime: NOW + 10, leapEndTime: NOW + 20 }

const sketch = ({ date, minimumDate, maximumDate }: ReturnType<typeof scheduleChoice>) =>
  [date, minimumDate, maximumDate].map(time => time && time.getTime() - NOW)

test.each([
  ['a first start', scheduleChoice('start', UNSET, NOW), [0, 0, undefined]],
  ['a first end', scheduleChoice('end', UNSET, NOW), [0, 0, undefined]],
  ['a start around a redirection', scheduleChoice('start', ALL, NOW), [-50, -50, 10]],
  ['an end around a redirection', scheduleChoice('end', ALL, NOW), [50, 20, undefined]],
  ['the start of a redirection', redirectionChoice('start', ALL, NOW), [10, -50, 20]],
  ['the end of a redirection', redirectionChoice('end', ALL, NOW), [20, 10, 50]],
  [
    'the end of one in a schedule to come',
    redirectionChoice('end', { ...UNSET, scheduleStartTime: NOW + 5 }, NOW),
    [0, 5, undefined],
  ],
  [
    'the end of one in a schedule that has passed',
    redirectionChoice('end', { ...UNSET, scheduleEndTime: NOW - 5 }, NOW),
    [0, -5, -5],
  ],
  ["the start of the page's redirection", pageRedirectChoice('start', 0, NOW + 90, NOW), [0, 0, 90]],
  ["the end of the page's redirection", pageRedirectChoice('end', NOW + 5, 0, NOW), [5, 60_005, undefined]],
])('%s has its place among the other times', (_, choice, [opening, least, most]) => {
  expect(sketch(choice)).toEqual([opening, least, most])
})
