/*
 * Checks the box's geometry and the scan's timing with plain numbers, without drawing anything.
 */
import { canLie, firstBox, sidesAt, wayBack } from './cropBox'
import { getDuration } from './getDuration'

const photo = { width: 700, height: 900 }
const box = { left: 100, top: 100, right: 500, bottom: 600 }

// The point (498, 130) counts as a corner though it is 30 below the top, because the top right
// corner reaches 81 down. The last point lies 100 below the box, past the 12 allowed outside, and
// takes nothing.
test('a finger takes the corner or the side next to it, else the whole box', () => {
  const taken = (x: number, y: number) => sidesAt(x, y, box).join()
  expect([
    taken(100, 100),
    taken(498, 130),
    taken(101, 300),
    taken(300, 595),
    taken(300, 300),
    taken(300, 700),
  ]).toEqual(['left,top', 'right,top', 'left', 'bottom', 'left,top,right,bottom', ''])
})

// A span has to be more than 181 here: left 318 leaves 182, while left 319 and bottom 281 both
// leave 181.
test.each([
  ['left', 0, true],
  ['left', -1, false],
  ['left', 318, true],
  ['left', 319, false],
  ['bottom', 900, true],
  ['bottom', 901, false],
  ['bottom', 281, false],
] as const)('the %s side can lie at %i: %s', (side, place, can) => {
  expect(canLie(side, place, box, photo)).toBe(can)
})

// The inset shrinks to 40 / 8 = 5, which leaves a box 30 wide.
test('a box on the narrowest photo still has room, and one that was dropped outside comes back whole', () => {
  const narrow = firstBox({ width: 40, height: 700 })
  expect(narrow.right - narrow.left).toBeGreaterThan(20)
  expect(canLie('left', 0, narrow, { width: 40, height: 700 })).toBe(true)
  expect(wayBack({ left: -30, top: 500, right: 370, bottom: 1000 }, photo)).toEqual({ x: 30, y: -100 })
})

test.each([
  [600, 500, 1600],
  [400, 400, 1200],
  [600, 300, 1200],
  [400, 500, 2000],
  [300, 600, 2400],
])('the scan of a box of %i × %i takes %i ms', (width, height, duration) => {
  expect(getDuration(width, height)).toBe(duration)
})
