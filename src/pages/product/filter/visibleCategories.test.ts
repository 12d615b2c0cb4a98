import type { Category } from '@/types/product'
import { visibleCategories } from './visibleCategories'

const category = (id: string, ...children: Category[]): Category => ({ id, name: id, children })
const tree = [
  category('a', category('b', category('c', category('d'), category('e')), category('leaf')), category('b2')),
  category('a2'),
]

test.each([
  ['', 'a a2'],
  ['a', 'a b b2'],
  ['a/b', 'a b c leaf'],
  ['a/b/leaf', 'a b c leaf'],
  ['a/b/c', 'a b c d e'],
  ['a/b/c/d', 'a b c d e'],
])('with %s chosen, the tree shows %s', (chosen, expected) => {
  const path = chosen ? chosen.split('/').map(id => [{ id }]) : []
  expect(
    visibleCategories(tree, path)
      .map(row => row.category.id)
      .join(' '),
  ).toBe(expected)
})
