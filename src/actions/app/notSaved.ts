import { requestFailure } from '@/core/client/requestFailure'
import { OFFLINEDESC } from '@/store/editorPosition'
import type { AppDispatch } from '@/store/rootStore'
import { showMention } from './mention'

/** Says, wherever the creator is by now, that something of hers was not saved. */
export const sayNotSaved = (dispatch: AppDispatch) => {
  void dispatch(showMention({ mentionText: OFFLINEDESC.SAVEERROR, mentionId: 'App', isUrgent: true }))
}

/** For a save that failed. One that was cancelled is nobody's any more. */
export const tellNotSaved = (error: unknown) => (dispatch: AppDispatch) => {
  if (!requestFailure(error).isCanceled) dispatch(sayNotSaved)
}
