import type { AppDispatch } from '@/store/rootStore'
import type { Id } from '@/types/common'
import { addCategoryCheckTree } from './filterCategory'
import { narrowList } from './filteredLists'
import { reactAllData } from './filterIndex'

/** Shows one category in all of the store, or everything; what else was filtered falls away. The caller searches. */
export const chooseStoreCategory = (chosen?: Id) => (dispatch: AppDispatch) => {
  dispatch(reactAllData())
  if (chosen) dispatch(addCategoryCheckTree({ id: chosen, levelNum: 0 }))
  dispatch(narrowList())
}
