import {
  compactCount,
  compactDollars,
  data_format,
  dollars,
  floatCalculation,
  getproductOrClickFormat,
  number_format,
} from './money'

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

test.each([
  [0.1, '+', 0.2, 0.3],
  [1.1, '-', 0.3, 0.8],
  [0.07, '*', 100, 7],
  [1.005, '*', 100, 100.5],
  [0.3, '/', 0.1, 3],
  [1999, '/', '100', 19.99],
  [2, '%', 3, false],
])('%s %s %s is %s', (a, operation, b, result) => {
  expect(floatCalculation(a, operation, b)).toBe(result)
})

test.each([
  [12.345, 2, '12.34', '12.34'],
  [12.5, 0, '13', '13'],
  [-2.5, 0, '-2', '-2'],
  [12, 3, '12', '12.000'],
  [12.3, 3, '12.300', '12.300'],
  [12.34, 1, '12.34', '12.34'],
  [1234.56, undefined, '1,235', '1,235'],
  ['$1,234.5', 2, '1,234.50', '1,234.50'],
])('%s with %s decimals reads "%s", and "%s" with all its zeros', (number, decimals, text, repaired) => {
  expect(number_format(number, decimals)).toBe(text)
  expect(data_format({ number, decimals: decimals ?? 0, repair: true })).toBe(repaired)
})

test.each([
  [999, 999],
  [1999, '1.99K'],
  [999999, '999.99K'],
  [1000000, '1.00M'],
  ['1234', '1.23K'],
  ['12a', '12a'],
  [0, 0],
])('a count of %s is shown as %s', (count, text) => {
  expect(getproductOrClickFormat(count)).toBe(text)
})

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
