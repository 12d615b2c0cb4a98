import { requestFailure } from '@/core/client/requestFailure'
import type { AppDispatch } from '@/store/rootStore'
import type { Step } from './loadList'

/** Shows a change before the service has heard of it, and takes it back if it refuses. Tells whether it is done. */
export const showAtOnce = (change: Step, undo: Step, send: () => Promise<unknown>) => async (dispatch: AppDispatch) => {
  dispatch(change)
  try {
    await send()
    return true
  } catch (error) {
    requestFailure(error)
    dispatch(undo)
    return false
  }
}
