import { nextBatch } from './useNearRows'

/** The range after each batch until nothing is missing. */
function fill(drawn: [number, number], wanted: [number, number], top: number) {
  let [first, end] = drawn
  const batches: string[] = []
  for (;;) {
    const next = nextBatch({ first, end }, { first: wanted[0], end: wanted[1] }, top)
    if (next.first === first && next.end === end) return batches
    first = next.first
    end = next.end
    batches.push(`${first}-${end}`)
  }
}

test.each([
  ['at the start', [0, 0], [0, 20], 0, ['0-8', '0-16', '0-20']],
  ['a little further down', [0, 20], [3, 23], 8, ['3-23']],
  ['after a jump', [0, 20], [100, 120], 105, ['105-113', '104-120', '100-120']],
  ['on the way up', [50, 70], [40, 60], 45, ['42-60', '40-60']],
  ['where the list has become short', [50, 70], [2, 2], 2, ['2-2']],
] as const)('%s the rows in the window are drawn first, few at a time', (_, drawn, wanted, top, batches) => {
  expect(fill([...drawn], [...wanted], top)).toEqual(batches)
})
