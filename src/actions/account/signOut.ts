import { hasChangesUnderWay } from '@/actions/showAtOnce'
import { dropUnsent } from '@/actions/unsent'
import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
import { showMention } from '@/core/messages/showMention'
import { resetRecommendProductList } from '@/store/kelpaStore'
import { rootStore } from '@/store/rootStore'
import { forgetCreator } from './forgetCreator'
import { anonyLog } from './signIn'

/** Leaves nothing of whoever is signed in behind and goes on as a guest. */
export function signOut() {
  rootStore.dispatch(dropUnsent())
  becomeGuest()
  rootStore.dispatch(resetRecommendProductList())
}

/** Ends a session that the services no longer accept. A deletion that was on its way ends with it, and she hears of it. */
export function endSession() {
  if (hasChangesUnderWay()) {
    void rootStore.dispatch(showMention({ mentionText: OFFLINEDESC.SAVEERROR, mentionId: 'App', isUrgent: true }))
  }
  becomeGuest()
}

function becomeGuest() {
  rootStore.dispatch(forgetCreator)
  void rootStore.dispatch(anonyLog())
}
