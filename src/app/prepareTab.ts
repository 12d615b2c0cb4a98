import { anonyLog } from '@/actions/account/signIn'
import { reactAllData, reactComponentsAllData } from '@/actions/product/filterIndex'
import { productJump } from '@/actions/product/productJump'
import { getRetailersFloorData } from '@/actions/retailers/retailers'
import { setCurrentProductEditPosition } from '@/store/editorPosition'
import { reSetRetailersFloor } from '@/store/retailers'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { resetListTrackMapAndPending } from '@/store/trackUtil'
import { LOGIN_STATUS } from '@/store/userInfo'
import type { TabRoutes } from '@/types/routes'

type Step = (dispatch: AppDispatch, getState: () => RootState) => void

/** What a tab needs each time somebody switches to it. */
const steps: Partial<Record<keyof TabRoutes, Step>> = {
  Home(dispatch) {
    void dispatch(reactAllData())
    void dispatch(reactComponentsAllData())
    dispatch(setCurrentProductEditPosition('FOR_KELPA_STORE'))
  },
  BIO(dispatch) {
    dispatch(setCurrentProductEditPosition('FOR_BIO'))
  },
  Product(dispatch) {
    dispatch(productJump())
  },
  Retailers(dispatch, getState) {
    dispatch(setCurrentProductEditPosition('FOR_REATILERS_SHOW'))
    dispatch(reSetRetailersFloor())
    dispatch(resetListTrackMapAndPending())
    if (getState().userInfo.loginStatus !== LOGIN_STATUS.NONE) void dispatch(getRetailersFloorData())
    else void dispatch(anonyLog({ callBackArr: [{ function: getRetailersFloorData() }] }))
  },
}

export const prepareTab =
  (tab: keyof TabRoutes): Step =>
  (dispatch, getState) =>
    steps[tab]?.(dispatch, getState)
