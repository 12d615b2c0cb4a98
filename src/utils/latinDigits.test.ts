/*
 * Checks that digits of several scripts convert while other characters stay.
 */
import { latinDigits } from './latinDigits'

test.each(['٠١٩', '۰۱۹', '०१९', '০১৯', '๐๑๙', '０１９', '019'])('%s counts as 019', typed => {
  expect(latinDigits(`a ${typed}, b`)).toBe('a 019, b')
})
