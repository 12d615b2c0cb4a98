import { getUserInfoDataAndMyTemplateData } from '@/actions/account/session'
import { anonyLog } from '@/actions/account/signIn'
import { getBillSummary } from '@/actions/earnings/billSummary'
import { getCreatorCenterData, getRecent7DaysMetricsUserCore } from '@/actions/home/home'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { isSignedIn, LOGIN_STATUS } from '@/store/userInfo'

/** What changes by itself: earnings and the figures of the last 30 days. */
export const loadFigures = () => (dispatch: AppDispatch) => {
  void dispatch(getBillSummary())
  void dispatch(getRecent7DaysMetricsUserCore())
}

/** Everything that Home shows, after a pull. */
export const refreshHome = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const { loginStatus } = getState().userInfo
  // The guest login at the start may have failed; once it is made, Home loads by itself.
  if (loginStatus === LOGIN_STATUS.NONE) return void dispatch(anonyLog())
  void dispatch(getCreatorCenterData())
  void dispatch(getRecent7DaysMetricsUserCore())
  if (!isSignedIn(loginStatus)) return
  void dispatch(getUserInfoDataAndMyTemplateData({}))
  void dispatch(getBillSummary())
}
