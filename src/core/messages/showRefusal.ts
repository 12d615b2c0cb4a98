import type { RequestFailure } from '@/core/client/requestFailure'
import type { AppDispatch } from '@/store/rootStore'
import type { OFFLINEDESC } from './OFFLINEDESC'
import { showNoCancelModal } from './showModal'
import { tellFailure } from './tellFailure'

/** For a step that the creator waits for: if the service gives a reason, she gets to read it, else it is `tellFailure`. */
export const showRefusal =
  (failure: RequestFailure, otherwise?: keyof typeof OFFLINEDESC) => (dispatch: AppDispatch) => {
    const { isRefusal, text } = failure
    if (isRefusal && text) showNoCancelModal({ title: 'Error', desc: text, okText: 'Ok' })
    else dispatch(tellFailure(failure, otherwise))
  }
