import { setUnsavedEdits } from '@/store/collections'
import { setUnsentEdit } from '@/store/editor'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { sendUnsavedCollections, unsentCollections } from './bio/saveCollection'
import { sendUnsentEdits, unsentPages } from './bio/unsentEdits'
import { changesAnswered, hasChangesUnderWay } from './showAtOnce'

// What a creator has made and the services have not taken yet waits on the device for her, over restarts, ended sessions
// and other accounts, until it is sent or she logs out all the same.

export const hasUnsent = (state: RootState) =>
  hasChangesUnderWay() || unsentPages(state).length + unsentCollections(state).length > 0

export const sendUnsent = () => (dispatch: AppDispatch) =>
  Promise.all([dispatch(sendUnsentEdits()), dispatch(sendUnsavedCollections()), changesAnswered()])

export const dropUnsent = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const state = getState()
  for (const id of unsentPages(state)) dispatch(setUnsentEdit({ id }))
  const dropped = unsentCollections(state)
  dispatch(setUnsavedEdits(state.collections.unsavedEdits.filter(edit => !dropped.includes(edit))))
}
