import { withSession } from '@/actions/account/withSession'
import { resetRetailersList, setRetailersListError, setSearchParams } from '@/store/retailers'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { resetListTrackMapAndPending } from '@/store/trackUtil'
import type { Retailer } from '@/types/product'
import { getRetailersList } from './retailers'

/** Loads all retailers afresh, for whatever opens their list. */
export const requestRetailers =
  (method: Retailer['method'] = 'Percentage') =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(resetRetailersList())
    dispatch(setSearchParams({ ...getState().retailers.searchParams, method }))
    dispatch(resetListTrackMapAndPending())
    const load = () => void dispatch(getRetailersList())
    void dispatch(withSession(load, () => dispatch(setRetailersListError(true))))
  }

/** Loads the tab in view afresh. */
export const refreshRetailers = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const { method } = getState().retailers.searchParams
  dispatch(requestRetailers(method))
}
