import { requestFailure } from '@/core/client/requestFailure'
import { showNoCancelModal } from './showModal'

/** Shows why a service refused a request, in its words or in those given. Other failures stay silent. */
export function showRefusal(error: unknown, text?: string) {
  const failure = requestFailure(error)
  if (failure.isRefusal) showNoCancelModal({ title: 'Error', desc: text ?? failure.text, okText: 'Ok' })
}
