import { dollars } from './money'

test.each([
  [1999, '19.99'],
  [1250, '12.50'],
  [1200, '12'],
  [5, '0.05'],
  [0, '0'],
  [1999.5, '19.99'],
  ['1999', '19.99'],
  [123456789, '1,234,567.89'],
  [-123450, '-1,234.50'],
  [undefined, '0'],
  ['none', '0'],
])('%s cents read "%s"', (cents, text) => {
  expect(dollars(cents)).toBe(text)
})
