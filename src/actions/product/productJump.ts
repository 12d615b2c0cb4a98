import { anonyLog } from '@/actions/account/signIn'
import { getFloorDataList, getKelpaStoreCategory, getWaterfullTitleRule } from '@/actions/store/arrangement'
import { setCurrentProductEditPosition } from '@/store/editorPosition'
import { INITIAL_SEARCH_PARAMS, resetSearchResult, setSearchParams } from '@/store/product'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { LOGIN_STATUS } from '@/store/userInfo'
import { searchProduct } from './product'

/** Prepares the store for its tab, which the caller opens. A link may ask for one category. */
export const productJump =
  ({ categoryId }: { categoryId?: string } = {}) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(setCurrentProductEditPosition('FOR_KELPA_STORE'))
    dispatch(resetSearchResult())

    const otherLoads = [searchProduct(), getFloorDataList(), getWaterfullTitleRule()]
    if (getState().userInfo.loginStatus === LOGIN_STATUS.NONE) {
      const callBackArr = [getKelpaStoreCategory(), ...otherLoads].map(load => ({ function: load }))
      void dispatch(anonyLog({ callBackArr }))
      return
    }

    if (categoryId) dispatch(setSearchParams({ ...INITIAL_SEARCH_PARAMS, categoryIds: [categoryId] }))
    for (const load of [getKelpaStoreCategory({ categoryId }), ...otherLoads]) void dispatch(load)
  }
