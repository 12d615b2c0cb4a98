import { withSession } from '@/actions/account/withSession'
import { getFloorDataList, getKelpaStoreCategory, getWaterfullTitleRule } from '@/actions/store/arrangement'
import { setCurrentProductEditPosition, setCurrentSearchPosition } from '@/store/editorPosition'
import { setProductListError } from '@/store/product'
import type { AppDispatch } from '@/store/rootStore'
import type { Id } from '@/types/common'
import { beginProductSearch } from './beginProductSearch'
import { searchProduct } from './product'
import { chooseStoreCategory } from './storeCategory'

/** Prepares the store for a visit. A link may ask for one category. */
export const productJump =
  ({ categoryId }: { categoryId?: Id } = {}) =>
  (dispatch: AppDispatch) => {
    dispatch(setCurrentProductEditPosition('FOR_KELPA_STORE'))
    dispatch(setCurrentSearchPosition(null))
    dispatch(beginProductSearch())
    dispatch(chooseStoreCategory(categoryId))

    const load = () => {
      void dispatch(getKelpaStoreCategory())
      void dispatch(searchProduct())
      void dispatch(getFloorDataList())
      void dispatch(getWaterfullTitleRule())
    }
    void dispatch(withSession(load, () => dispatch(setProductListError(true))))
  }
