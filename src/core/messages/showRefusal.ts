import type { RequestFailure } from '@/core/client/requestFailure'
import type { AppDispatch } from '@/store/rootStore'
import type { OFFLINEDESC } from './OFFLINEDESC'
import { showNoCancelModal } from './showModal'
import { tellFailure } from './tellFailure'

/** Lets the creator read why a service refuses something; false when it gave no reason. */
export function showReason({ isRefusal, text }: RequestFailure) {
  const hasReason = isRefusal && text !== ''
  if (hasReason) showNoCancelModal({ title: 'Error', desc: text, okText: 'Ok' })
  return hasReason
}

/** For a step that the creator waits for: the service's reason, or without one `tellFailure`. */
export const showRefusal =
  (failure: RequestFailure, otherwise?: keyof typeof OFFLINEDESC) => (dispatch: AppDispatch) => {
    if (!showReason(failure)) dispatch(tellFailure(failure, otherwise))
  }
