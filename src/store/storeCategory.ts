import type { Id } from '@/types/common'
import type { Category } from '@/types/product'
import type { RootState } from './slices'

/** The category that the store's feed shows; none stands for all of them. */
export const feedCategory = ({ kelpaStore, product }: RootState) =>
  categoryWith(kelpaStore.kelpaStoreCategoryList.data, product.searchParams.categoryIds[0])

/** The same for the store's search. */
export const searchedCategory = ({ kelpaStore }: RootState) =>
  categoryWith(kelpaStore.kelpaStoreCategoryList.data, kelpaStore.kelpaStoreSearchParams.categoryIds[0])

/** A filter may narrow a list down to one far below its category. */
const categoryWith = (categories: Category[] = [], wanted?: Id) =>
  wanted ? categories.find(category => holds(category, wanted)) : undefined

const holds = ({ id, children }: Category, wanted: Id): boolean =>
  id === wanted || children.some(child => holds(child, wanted))
