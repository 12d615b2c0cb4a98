import { withSession } from '@/actions/account/withSession'
import { resetRetailersList, setRetailersListError } from '@/store/retailers'
import type { AppDispatch } from '@/store/rootStore'
import { resetListTrackMapAndPending } from '@/store/trackUtil'
import { getRetailersList } from './retailers'

/** Loads all retailers afresh, for whatever opens their list. */
export const requestRetailers = () => (dispatch: AppDispatch) => {
  dispatch(resetRetailersList())
  dispatch(resetListTrackMapAndPending())
  const load = () => void dispatch(getRetailersList())
  void dispatch(withSession(load, () => dispatch(setRetailersListError(true))))
}
