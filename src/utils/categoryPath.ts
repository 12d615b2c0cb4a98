import type { Category } from '@/types/product'

/** What is chosen on each level of the category tree, from the top. */
export type CategoryPath = Pick<Category, 'id'>[][]

/** Only here several categories can be chosen. */
export const LAST_LEVEL = 3

/** A choice takes the place of an earlier one on its level, and of all that was chosen below. */
export function withCategory(path: CategoryPath, level: number, { id }: CategoryPath[0][0]) {
  const besides = level === LAST_LEVEL ? (path[level] ?? []) : []
  return [...path.slice(0, level), [...besides, { id }]]
}

export function withoutCategory(path: CategoryPath, level: number, id: string): CategoryPath {
  const rest = path[level]?.filter(category => category.id !== id && level === LAST_LEVEL)
  return [...path.slice(0, level), ...(rest?.length ? [rest] : [])]
}

/** A list is narrowed to the deepest choices. */
export const idsOf = (path: CategoryPath) => (path.at(-1) ?? []).map(({ id }) => id)
