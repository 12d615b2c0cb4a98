import { type CategoryPath, withCategory, withoutCategory } from './categoryPath'

const pathOf = (levels: string): CategoryPath => levels.split('/').map(ids => [...ids].map(id => ({ id })))
const textOf = (path: CategoryPath) => path.map(level => level.map(({ id }) => id).join('')).join('/')

test.each([
  ['a/b/c', 0, 'x', 'x'],
  ['a/b', 2, 'c', 'a/b/c'],
  ['a/b/c', 2, 'x', 'a/b/x'],
  ['a/b/c/d', 3, 'e', 'a/b/c/de'],
  ['a/b/c/d', 1, 'x', 'a/x'],
])('of %s, choosing on level %i %s leaves %s', (path, level, id, expected) => {
  expect(textOf(withCategory(pathOf(path), level, { id }))).toBe(expected)
})

test.each([
  ['a', 0, 'a', ''],
  ['a/b/c/d', 1, 'b', 'a'],
  ['a/b/c/de', 3, 'd', 'a/b/c/e'],
  ['a/b/c/d', 3, 'd', 'a/b/c'],
])('of %s, dropping on level %i %s leaves %s', (path, level, id, expected) => {
  expect(textOf(withoutCategory(pathOf(path), level, id))).toBe(expected)
})
