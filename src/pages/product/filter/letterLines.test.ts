import { LETTERS, letterLines } from './letterLines'

test('names stand under their letters, all others at the end', () => {
  const names = ['Zephyr', 'bluebird', 'Élan', '7 Seas', 'Basil', '(Red)', 'ßeta', '']
  const entries = names.map(brandName => ({ id: brandName, brandName }))
  const { lines, starts, height } = letterLines(entries, { title: 10, row: 20 })

  expect(lines.map(({ letter, entry }) => entry?.brandName ?? letter)).toEqual([
    'B',
    'bluebird',
    'Basil',
    'Z',
    'Zephyr',
    '#',
    'Élan',
    '7 Seas',
    '(Red)',
    'ßeta',
    '',
  ])
  const startOf = (letter: string) => starts[LETTERS.indexOf(letter)]
  expect([startOf('A'), startOf('C'), startOf('Z'), startOf('#'), height]).toEqual([0, 50, 50, 80, 190])
})
