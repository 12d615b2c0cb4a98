import { anonyLog } from '@/actions/account/signIn'
import { resetRetailersList } from '@/store/retailers'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { resetListTrackMapAndPending } from '@/store/trackUtil'
import { LOGIN_STATUS } from '@/store/userInfo'
import { getRetailersList } from './retailers'

/** Loads all retailers afresh, for whatever opens their list. */
export const requestRetailers = () => (dispatch: AppDispatch, getState: () => RootState) => {
  dispatch(resetRetailersList())
  dispatch(resetListTrackMapAndPending())
  if (getState().userInfo.loginStatus !== LOGIN_STATUS.NONE) void dispatch(getRetailersList())
  else void dispatch(anonyLog({ callBackArr: [{ function: getRetailersList() }] }))
}
