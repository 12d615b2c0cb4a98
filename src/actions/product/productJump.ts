import { withSession } from '@/actions/account/withSession'
import { getFloorDataList, getKelpaStoreCategory, getWaterfullTitleRule } from '@/actions/store/arrangement'
import { setCurrentProductEditPosition, setCurrentSearchPosition } from '@/store/editorPosition'
import { setProductListError } from '@/store/product'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { feedCategory } from '@/store/storeCategory'
import type { Id } from '@/types/common'
import { beginProductSearch } from './beginProductSearch'
import { searchAnew } from './filteredLists'
import { searchProduct } from './product'
import { chooseStoreCategory } from './storeCategory'

/** Prepares the store for a visit. A link may ask for one category. */
export const productJump =
  ({ categoryId }: { categoryId?: Id } = {}) =>
  (dispatch: AppDispatch) => {
    dispatch(setCurrentProductEditPosition('FOR_KELPA_STORE'))
    dispatch(setCurrentSearchPosition('ADD_PRODUCT_TO_MASONRY'))
    dispatch(beginProductSearch('', 'Product'))
    dispatch(chooseStoreCategory(categoryId))

    const load = async () => {
      const answers = [dispatch(getKelpaStoreCategory()), dispatch(searchProduct())]
      void dispatch(getFloorDataList())
      void dispatch(getWaterfullTitleRule())
      await Promise.all(answers)
      if (categoryId) dispatch(leaveGoneCategory(categoryId))
    }
    void dispatch(withSession(load, () => dispatch(setProductListError(true))))
  }

/** Shows all products in place of a category that the store no longer has. */
const leaveGoneCategory = (id: Id) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { searchParams, productList, productListError } = getState().product
  const isEmpty = searchParams.categoryIds[0] === id && !productList.data?.length && !productListError
  if (!isEmpty || feedCategory(getState())) return
  dispatch(chooseStoreCategory())
  dispatch(searchAnew('Product'))
}
