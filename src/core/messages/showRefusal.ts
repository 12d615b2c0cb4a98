import type { RequestFailure } from '@/core/client/requestFailure'
import type { AppDispatch } from '@/store/rootStore'
import { showNoCancelModal } from './showModal'
import { tellFailure } from './tellFailure'

/** Tells why a step failed that the creator waits for: in the service's words, or those given, if it was refused. */
export const showRefusal =
  (failure: RequestFailure, text = failure.text) =>
  (dispatch: AppDispatch) => {
    if (failure.isRefusal && text) showNoCancelModal({ title: 'Error', desc: text, okText: 'Ok' })
    else dispatch(tellFailure(failure, 'OFFINTERENT'))
  }
