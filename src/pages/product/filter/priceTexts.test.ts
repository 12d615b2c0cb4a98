import { rangeOf, settled, wholeDollars } from './priceTexts'

test('a price takes only whole dollars', () => {
  expect(['000١२', '000', '1,234,567,890', '$', ''].map(wholeDollars)).toEqual(['12', '0', '1234567', '', ''])
})

const known = { minsVal: 19, maxsVal: 251 }
const unknown = { minsVal: 0, maxsVal: 0 }

test.each([
  ['min', known, ['5', '251'], ['19', '251']],
  ['min', known, ['300', '251'], ['251', '251']],
  ['min', known, ['100', '50'], ['50', '100']],
  ['min', known, ['50', ''], ['50', '']],
  ['min', known, ['', '50'], ['', '50']],
  ['max', known, ['19', '500'], ['19', '251']],
  ['max', known, ['19', '10'], ['19', '19']],
  ['max', known, ['40', '30'], ['30', '40']],
  ['max', unknown, ['500', '100'], ['100', '500']],
  ['min', unknown, ['500', ''], ['500', '']],
] as const)('leaving the %s field, with bounds %j, turns %j into %j', (left, bounds, [min, max], expected) => {
  const after = settled({ min, max }, left, bounds)
  expect([after.min, after.max]).toEqual(expected)
})

test('the range is in order even before a field is left', () => {
  expect(rangeOf({ min: '5', max: '1' })).toEqual({ min: 1, max: 5 })
  expect(rangeOf({ min: '5', max: '' })).toEqual({ min: 5, max: 0 })
})
