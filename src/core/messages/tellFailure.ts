import type { RequestFailure } from '@/core/client/requestFailure'
import type { AppDispatch } from '@/store/rootStore'
import { OFFLINEDESC } from './OFFLINEDESC'
import { showMention } from './showMention'

/** Says in passing that a change was not saved, or that a question got no answer: once, and only while it matters. */
export const tellFailure =
  ({ isCanceled, isGone, isTold }: RequestFailure, text: keyof typeof OFFLINEDESC = 'SAVEERROR') =>
  (dispatch: AppDispatch) => {
    if (isCanceled || isTold) return
    const mentionText = isGone ? 'This item no longer exists.' : OFFLINEDESC[text]
    void dispatch(showMention({ mentionText, mentionId: 'App', isUrgent: true }))
  }
