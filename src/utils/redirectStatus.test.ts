import { redirectStatus } from './redirectStatus'

const at = (time: string) => new Date(`2026-12-01T${time}`).getTime()
const deviceOffset = new Date(at('12:00Z')).getTimezoneOffset() * 60_000
const redirect = {
  redirectUrl: 'https://ana.example',
  startTime: `${at('15:00Z') + deviceOffset}`,
  endTime: `${at('16:00Z') + deviceOffset}`,
  timezone: '1',
}

test.each([
  ['14:59:59Z', 1],
  ['15:00:00Z', 2],
  ['16:00:59Z', 2],
  ['16:01:00Z', undefined],
])('at %s a redirection from three to four has the status %s', (time, status) => {
  expect(redirectStatus(redirect, at(time))).toBe(status)
})

test('without an address there is no redirection', () => {
  expect(redirectStatus({ ...redirect, redirectUrl: '' }, at('15:30Z'))).toBeUndefined()
})
