import { getBackgroundImageData } from './blockAccessors'
import { isDark, needsWhiteLogo } from './darkness'
import { defaultLayout } from './defaultLayouts'

test.each([
  ['#ABA594', 0.5, false],
  ['#ABA594', 1, true],
  ['#FFFFFF', 1, false],
  ['#C0C0C0', 1, false],
  ['#000', 0.8, true],
  ['rgb(10, 10, 10)', 1, true],
  ['rgba(0,0,0,1)', 1, true],
  ['', '', false],
  ['#000', 1, false, false],
])('a page of %s with opacity %s: white logo %s', (backgroundColor, opacity, isWhite, useFullSceenMode = true) => {
  const tree = defaultLayout('module3')
  Object.assign(getBackgroundImageData('module3', tree).backgroundImage?.style ?? {}, {
    backgroundColor,
    opacity,
    useFullSceenMode,
  })
  expect(needsWhiteLogo('module3', tree)).toBe(isWhite)
})

test.each([
  ['#1c2733', 1, true],
  ['#1c2733', 0.3, false],
  ['#ABA594', 1, false],
  ['', 1, false],
])('black on %s with opacity %s is unreadable: %s', (colour, opacity, dark) => {
  expect(isDark(colour, opacity)).toBe(dark)
})
