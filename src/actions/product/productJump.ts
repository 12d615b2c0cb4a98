import { anonyLog } from '@/actions/account/signIn'
import { getFloorDataList, getKelpaStoreCategory, getWaterfullTitleRule } from '@/actions/store/arrangement'
import { setCurrentProductEditPosition, setCurrentSearchPosition } from '@/store/editorPosition'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { LOGIN_STATUS } from '@/store/userInfo'
import type { Id } from '@/types/common'
import { beginProductSearch } from './beginProductSearch'
import { searchProduct } from './product'
import { chooseStoreCategory } from './storeCategory'

/** Prepares the store for a visit. A link may ask for one category. */
export const productJump =
  ({ categoryId }: { categoryId?: Id } = {}) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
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
    if (getState().userInfo.loginStatus !== LOGIN_STATUS.NONE) load()
    else void dispatch(anonyLog({ callBackArr: [{ function: load }] }))
  }
