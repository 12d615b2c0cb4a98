import type { RequestFailure } from '@/core/client/requestFailure'
import { showNoCancelModal } from './showModal'

/** Shows why a service refused a request, in its words or in those given. Other failures stay silent. */
export function showRefusal(failure: RequestFailure, text = failure.text) {
  if (failure.isRefusal) showNoCancelModal({ title: 'Error', desc: text, okText: 'Ok' })
}
