import type { RequestFailure } from '@/core/client/requestFailure'
import type { AppDispatch } from '@/store/rootStore'
import { OFFLINEDESC } from './OFFLINEDESC'
import { showMention } from './showMention'

/** Says in passing that a change was not saved, or that a question got no answer: once, and only while it matters. */
export const tellFailure =
  ({ isCanceled, isTold }: RequestFailure, text: keyof typeof OFFLINEDESC = 'SAVEERROR') =>
  (dispatch: AppDispatch) => {
    if (isCanceled || isTold) return
    void dispatch(showMention({ mentionText: OFFLINEDESC[text], mentionId: 'App', isUrgent: true }))
  }
