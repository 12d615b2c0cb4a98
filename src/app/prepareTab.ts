import type { EffectCallback } from 'react'
import { reactComponentsAllData } from '@/actions/product/filterIndex'
import { stopSearchingProducts } from '@/actions/product/product'
import { productJump } from '@/actions/product/productJump'
import { setCurrentProductEditPosition } from '@/store/editorPosition'
import type { AppDispatch } from '@/store/rootStore'
import { resetListTrackMapAndPending } from '@/store/trackUtil'
import type { TabRoutes } from '@/types/routes'

/** What a tab needs at each visit, before its own code is there. Gives what ends the visit. */
const steps: {
  [Tab in keyof TabRoutes]?: (dispatch: AppDispatch, params: TabRoutes[Tab]) => ReturnType<EffectCallback>
} = {
  Home(dispatch) {
    dispatch(reactComponentsAllData())
    dispatch(setCurrentProductEditPosition('FOR_KELPA_STORE'))
  },
  BIO(dispatch) {
    dispatch(setCurrentProductEditPosition('FOR_BIO'))
  },
  Product(dispatch, params) {
    dispatch(resetListTrackMapAndPending())
    dispatch(productJump(params))
    return stopSearchingProducts
  },
  Retailers(dispatch) {
    dispatch(resetListTrackMapAndPending())
    dispatch(setCurrentProductEditPosition('FOR_REATILERS_SHOW'))
  },
}

/** Opens a tab's visit, in the way of `useVisit`. */
export const prepareTab =
  <Tab extends keyof TabRoutes>(tab: Tab, params?: TabRoutes[Tab]) =>
  (dispatch: AppDispatch) =>
    steps[tab]?.(dispatch, params)
