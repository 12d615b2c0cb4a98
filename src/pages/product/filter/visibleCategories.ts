import type { Category } from '@/types/product'
import { type CategoryPath, LAST_LEVEL } from '@/utils/categoryPath'

export interface CategoryRow {
  category: Category
  level: number
  isChosen: boolean
}

/**
 * The rows of the tree as far as it is open. A choice stands alone with what lies below it; one without anything below
 * keeps the others of its level beside it, and so do those of the last level.
 */
export function visibleCategories(categories: Category[], path: CategoryPath, level = 0): CategoryRow[] {
  const isChosen = ({ id }: Category) => path[level]?.some(chosen => chosen.id === id) ?? false
  const open = level < LAST_LEVEL ? categories.find(isChosen) : undefined
  const isAlone = open && (level < 2 || open.children.length > 0)

  return (isAlone ? [open] : categories).flatMap(category => [
    { category, level, isChosen: isChosen(category) },
    ...(category === open ? visibleCategories(category.children, path, level + 1) : []),
  ])
}
