import { forgetChanges } from '@/actions/showAtOnce'
import { dropUnsent } from '@/actions/unsent'
import { cancelAccountRequests } from '@/core/client/pendingRequests'
import { forgetAccount } from '@/store/rootReducer'
import { createAppAsyncThunk, rootStore } from '@/store/rootStore'
import { clearUserInfo } from '@/store/userInfo'
import { anonyLog } from './signIn'

/** Forgets who was signed in and everything that was theirs. The guest's tokens stay. */
export const cleanUserData = createAppAsyncThunk('User/cleanUserData', (_: undefined, { dispatch }) => {
  dispatch(clearUserInfo())
  dispatch(forgetAccount())
})

/** Leaves nothing of whoever is signed in behind and goes on as a guest. */
export function signOut() {
  rootStore.dispatch(dropUnsent())
  endSession()
}

/** Ends a session that the services no longer accept. What they never got waits for the creator's next login. */
export function endSession() {
  cancelAccountRequests()
  forgetChanges()
  void rootStore.dispatch(cleanUserData())
  void rootStore.dispatch(anonyLog())
}
