import type { AppDispatch, RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'
import { addCategoryCheckTree } from './filterCategory'
import { narrowList } from './filteredLists'
import { reactAllData } from './filterIndex'

/** Shows one category in all of the store, or everything; what else was filtered falls away. The caller searches. */
export const chooseStoreCategory = (chosen?: Id) => (dispatch: AppDispatch, getState: () => RootState) => {
  const category = getState().kelpaStore.kelpaStoreCategoryList.data?.find(({ id }) => id === chosen)
  dispatch(reactAllData())
  if (category) dispatch(addCategoryCheckTree({ ...category, levelNum: 0 }))
  dispatch(narrowList())
}
