import { readdirSync, readFileSync } from 'node:fs'

/** The first group of each place in a folder's sources where the pattern fits. */
const found = (folder: string, pattern: RegExp) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(name => /(?<!\.test)\.ts$/.test(name))
    .flatMap(name => [...readFileSync(`${folder}/${name}`, 'utf8').matchAll(pattern)].map(match => `${match[1]}`))

test.each([
  ['action', 'src/actions', /createAppAsyncThunk\(\s*'([^']+)'/g],
  ['slice', 'src/store', /^ {2}name: '([^']+)'/gm],
])('every %s has a type of its own: the store would take one for the other', (_, folder, pattern) => {
  const names = found(folder, pattern)
  expect(names.length).toBeGreaterThan(40)
  expect(names.filter((name, place) => names.indexOf(name) !== place)).toEqual([])
})
