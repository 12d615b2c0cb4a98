import { reactAllData, reactComponentsAllData } from '@/actions/product/filterIndex'
import { productJump } from '@/actions/product/productJump'
import { requestFloors } from '@/actions/retailers/requestFloors'
import { setCurrentProductEditPosition } from '@/store/editorPosition'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { resetListTrackMapAndPending } from '@/store/trackUtil'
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
  Retailers(dispatch) {
    dispatch(setCurrentProductEditPosition('FOR_REATILERS_SHOW'))
    dispatch(resetListTrackMapAndPending())
    dispatch(requestFloors())
  },
}

export const prepareTab =
  (tab: keyof TabRoutes): Step =>
  (dispatch, getState) =>
    steps[tab]?.(dispatch, getState)
