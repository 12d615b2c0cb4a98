import { _get } from '@/core/client/client'
import { setAttributeList } from '@/store/filterAttribute'
import { setCategorySelectTree } from '@/store/filterCategory'
import { changeFilters } from '@/store/filterIndex'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { Category } from '@/types/product'
import { type CategoryPath, idsOf, withCategory, withoutCategory } from '@/utils/categoryPath'
import { listOf, recordOf, text } from '@/utils/read'

type Chosen = Pick<Category, 'id'> & { levelNum: number }

export const addCategoryCheckTree =
  ({ levelNum, ...category }: Chosen) =>
  (dispatch: AppDispatch, getState: () => RootState) =>
    dispatch(setCategoryPath(withCategory(getState().filterCategory.categorySelectTree, levelNum, category)))

export const deleteCategoryCheckTree =
  ({ levelNum, id }: Chosen) =>
  (dispatch: AppDispatch, getState: () => RootState) =>
    dispatch(setCategoryPath(withoutCategory(getState().filterCategory.categorySelectTree, levelNum, id)))

/** Attributes belong to their category: those that were chosen for another one fall away. */
export const setCategoryPath = (path: CategoryPath) => (dispatch: AppDispatch) => {
  dispatch(setCategorySelectTree(path))
  dispatch(changeFilters({ categoryIds: idsOf(path), attributes: [] }))
  void dispatch(getAttributeInfo())
}

const attributeList = recordOf({ attributes: listOf(recordOf({ key: text, values: listOf(text) })) })

/** Loads what the products of the chosen category differ in. */
export const getAttributeInfo = createAppAsyncThunk(
  'category/getAttributeInfo',
  async (_: undefined, { dispatch, getState }) => {
    const path = getState().filterCategory.categorySelectTree
    dispatch(setAttributeList([]))
    if (!path.length) return

    const request = { apiUrl: '/kelpa/v2/categories/attributes', data: { cateIds: idsOf(path).join('-') } }
    const { attributes } = await _get(request, attributeList)
    // The answer for an earlier choice may come last.
    if (getState().filterCategory.categorySelectTree === path) dispatch(setAttributeList(attributes))
  },
)
