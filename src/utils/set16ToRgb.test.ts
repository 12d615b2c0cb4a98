import { set16ToRgb } from './set16ToRgb'

test.each([
  ['#abc', undefined, 'rgb(170,187,204)'],
  ['#E7D8CD', 0.5, 'rgba(231,216,205,0.5)'],
  ['#E7D8CD', 0, 'rgba(231,216,205,0)'],
  ['#E7D8CD', '', 'rgba(231,216,205,0)'],
  ['E7D8CD', 1, undefined],
  ['#E7D8CDFF', 1, undefined],
  ['rgb(1,2,3)', 1, undefined],
  [undefined, 1, undefined],
])('%s with opacity %s is %s', (hex, alpha, colour) => {
  expect(set16ToRgb(hex, alpha)).toBe(colour)
})
