import { newTexts, readTexts } from './fieldTexts'

const row = (id: number) => ({ id: `product-${id}`, tags: [] })
const rows = Array.from({ length: 1050 }, (_, id) => row(id))

/** What an app reads that starts with these texts on the device. */
const readBack = (texts: (readonly [string, string])[]) => readTexts(Object.fromEntries(texts)).get('slice/field')

describe.each([
  ['list', (all: typeof rows) => all],
  ['list inside of an answer', (all: typeof rows) => ({ data: all, pagination: { cursor: '7' } })],
  ['record', (all: typeof rows) => Object.fromEntries(all.map(({ id }) => [id, 'cover']))],
])('a long %s', (_, form) => {
  test.each([
    ['grows at its end', [...rows, row(-1)]],
    ['grows at its beginning', [row(-1), ...rows]],
    ['loses a row', rows.toSpliced(500, 1)],
    ['has a row changed', rows.with(500, row(-1))],
    ['becomes shorter', rows.slice(0, 450)],
    ['becomes short', rows.slice(0, 2)],
    ['is emptied', []],
  ])(
    '%s: little is written, and a start finds the old or the new one, wherever the writing broke off',
    (_, changed) => {
      const before = newTexts('slice/field', form(rows))
      const { texts } = newTexts('slice/field', form(changed), before.nowHeld)
      expect(JSON.stringify(texts).length).toBeLessThan(JSON.stringify(before.texts).length / 4)

      for (let landed = 0; landed < texts.length; landed++) {
        const found = readBack([...before.texts, ...texts.slice(0, landed)])
        expect([form(rows), form(changed)]).toContainEqual(found?.value)
      }
      const found = readBack([...before.texts, ...texts])
      expect(found?.value).toEqual(form(changed))
      expect(newTexts('slice/field', found?.value, found).texts).toHaveLength(1)
    },
  )
})
