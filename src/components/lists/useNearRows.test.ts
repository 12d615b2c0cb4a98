import { nextBatch } from './useNearRows'

/** The range after each batch until nothing is missing. */
function fill(drawn: [number, number], wanted: [number, number], seen: [number, number]) {
  let [first, end] = drawn
  const batches: string[] = []
  for (;;) {
    const next = nextBatch({ first, end }, { first: wanted[0], end: wanted[1] }, { first: seen[0], end: seen[1] })
    if (next.first === first && next.end === end) return batches
    first = next.first
    end = next.end
    batches.push(`${first}-${end}`)
  }
}

test.each([
  ['at the start', [0, 0], [0, 14], [0, 10], ['0-8', '0-11', '0-12', '0-13', '0-14']],
  ['a little further down', [0, 20], [3, 23], [8, 18], ['3-21', '3-22', '3-23']],
  [
    'after a jump',
    [0, 20],
    [100, 116],
    [104, 112],
    ['104-112', '104-114', '104-116', '103-116', '102-116', '101-116', '100-116'],
  ],
  ['on the way up', [50, 70], [40, 60], [45, 55], ['43-60', '42-60', '41-60', '40-60']],
  ['where the list has become short', [50, 70], [2, 2], [2, 2], ['2-2']],
] as const)(
  '%s the rows in the window are drawn first, the others little by little',
  (_, drawn, wanted, seen, batches) => {
    expect(fill([...drawn], [...wanted], [...seen])).toEqual(batches)
  },
)
