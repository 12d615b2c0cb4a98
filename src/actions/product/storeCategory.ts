import { setKelpaStoreCategoryList } from '@/store/kelpaStore'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'
import { addCategoryCheckTree } from './filterCategory'
import { narrowList } from './filteredLists'
import { reactAllData } from './filterIndex'

/** Shows one category in all of the store, or everything; what else was filtered falls away. The caller searches. */
export const chooseStoreCategory = (chosen?: Id) => (dispatch: AppDispatch, getState: () => RootState) => {
  const categories = getState().kelpaStore.kelpaStoreCategoryList
  const data = categories.data?.map(category => ({ ...category, selected: category.id === chosen }))
  const category = data?.find(({ selected }) => selected)

  dispatch(reactAllData())
  if (category) dispatch(addCategoryCheckTree({ ...category, levelNum: 0 }))
  dispatch(narrowList())
  dispatch(setKelpaStoreCategoryList({ ...categories, data }))
}
