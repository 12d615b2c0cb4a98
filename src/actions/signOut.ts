import { cancelAllRequests } from '@/core/client/pendingRequests'
import { rootStore } from '@/store/rootStore'
import { cleanUserData } from './session'
import { anonyLog } from './signIn'

/** Ends the session of whoever is signed in, leaves nothing of theirs behind and goes on as a guest. */
export function signOut() {
  cancelAllRequests()
  void rootStore.dispatch(cleanUserData())
  void rootStore.dispatch(anonyLog())
}
