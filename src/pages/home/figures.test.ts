import { compactCount, compactDollars } from './figures'

test.each([
  [0, '0'],
  [999, '999'],
  [1234, '1.23K'],
  [1235, '1.24K'],
  [999_994, '999.99K'],
  [999_995, '1M'],
  [1_000_000, '1.00M'],
])('%s impressions read "%s"', (count, text) => {
  expect(compactCount(count)).toBe(text)
})

test.each([
  [0, '0.00'],
  [1250, '12.50'],
  [99_999, '999.99'],
  [123_456, '1.23K'],
  [99_999_999, '1M'],
  [100_000_000, '1.00M'],
  [-500, '-5.00'],
])('%s cents of earnings read "%s"', (cents, text) => {
  expect(compactDollars(cents)).toBe(text)
})
