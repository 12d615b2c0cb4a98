import { dropUnsent } from '@/actions/unsent'
import { resetRecommendProductList } from '@/store/kelpaStore'
import { rootStore } from '@/store/rootStore'
import { forgetCreator } from './forgetCreator'
import { anonyLog } from './signIn'

/** Leaves nothing of whoever is signed in behind and goes on as a guest. */
export function signOut() {
  rootStore.dispatch(dropUnsent())
  endSession()
  rootStore.dispatch(resetRecommendProductList())
}

/** Ends a session that the services no longer accept. */
export function endSession() {
  rootStore.dispatch(forgetCreator)
  void rootStore.dispatch(anonyLog())
}
