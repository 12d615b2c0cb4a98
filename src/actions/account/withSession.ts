import type { AppDispatch, RootState } from '@/store/rootStore'
import { LOGIN_STATUS } from '@/store/userInfo'
import { anonyLog } from './signIn'

/** Begins a load: at once, or when a visitor has become a guest. `fail` is called if that can't be. */
export const withSession =
  (load: () => void, fail: () => void) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const isVisitor = getState().userInfo.loginStatus === LOGIN_STATUS.NONE
    if (isVisitor && anonyLog.rejected.match(await dispatch(anonyLog()))) fail()
    else load()
  }
