/*
 * Checks the conversion between hex texts and HSV in both directions.
 */
import { hexToHsv, hsvToHex } from './hsv'

test.each([
  ['#FF0000', { hue: 0, saturation: 1, value: 1 }],
  ['#00FF00', { hue: 120, saturation: 1, value: 1 }],
  ['#0000FF', { hue: 240, saturation: 1, value: 1 }],
  ['#FF00FF', { hue: 300, saturation: 1, value: 1 }],
  ['#CCCCCC', { hue: 0, saturation: 0, value: 0.8 }],
  ['#000000', { hue: 0, saturation: 0, value: 0 }],
])('%s is mixed of %j', (hex, mixed) => {
  expect(hexToHsv(hex)).toEqual(mixed)
  expect(hsvToHex(mixed)).toBe(hex)
})

// Lower-case input must come back in upper case.
test('a colour comes back to the digit, and what is none is refused', () => {
  for (const hex of ['#E7D8CD', '#26362E', '#010203', '#FE01FD', '#7B7C7A']) {
    // The fallback is black, which isn't in the list, so a colour refused by mistake fails here.
    expect(hsvToHex(hexToHsv(hex.toLowerCase()) ?? { hue: 0, saturation: 0, value: 0 })).toBe(hex)
  }
  expect(hexToHsv('#ccc')).toEqual(hexToHsv('#CCCCCC'))
  // These lack the "#", have 4 or 7 digits, or aren't hex at all.
  for (const text of ['', 'ABCDEF', '#ABCD', '#ABCDEF0', 'rgb(1,2,3)', undefined])
    expect(hexToHsv(text)).toBeUndefined()
})
