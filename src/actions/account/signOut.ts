import { unsentPages } from '@/actions/bio/unsentEdits'
import { forgetChanges } from '@/actions/showAtOnce'
import { cancelAccountRequests } from '@/core/client/pendingRequests'
import { setUnsentEdit } from '@/store/editor'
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
  for (const id of unsentPages(rootStore.getState())) rootStore.dispatch(setUnsentEdit({ id }))
  endSession()
}

/** Ends a session that the services no longer accept. Edits that they never got wait for the creator's next login. */
export function endSession() {
  cancelAccountRequests()
  forgetChanges()
  void rootStore.dispatch(cleanUserData())
  void rootStore.dispatch(anonyLog())
}
