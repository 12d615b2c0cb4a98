import { forgetChanges } from '@/actions/showAtOnce'
import { cancelAccountRequests } from '@/core/client/pendingRequests'
import { forgetWebLogins } from '@/platform/storage/webLogins'
import { forgetAccount } from '@/store/rootReducer'
import { type AppDispatch, createAppAsyncThunk } from '@/store/rootStore'
import { clearUserInfo } from '@/store/userInfo'

/** Forgets who was signed in and everything that was theirs. The guest's tokens stay. */
export const cleanUserData = createAppAsyncThunk('User/cleanUserData', (_: undefined, { dispatch }) => {
  dispatch(clearUserInfo())
  dispatch(forgetAccount())
})

/** The same with all that is on its way. What the services never got waits for the creator's next login. */
export const forgetCreator = (dispatch: AppDispatch) => {
  cancelAccountRequests()
  forgetChanges()
  forgetWebLogins()
  void dispatch(cleanUserData())
}
