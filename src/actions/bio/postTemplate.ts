import { _post } from '@/core/client/client'
import type { Id } from '@/types/common'
import type { BioTemplate, TemplateSaveRequest } from '@/types/template'

interface Running {
  id: Id | null
  isSave: boolean
  /** What the service has stored; nothing after a failure. */
  answer: Promise<BioTemplate | undefined>
}

let running: Running | undefined

/**
 * Creates, saves or publishes a page. All three go to one address, where a new request cancels the one before:
 * only an older save of the same page may end like that, everything else is waited for.
 */
export async function postTemplate(request: TemplateSaveRequest, kind: 'create' | 'save' | 'publish') {
  let { status } = request
  while (running && !(running.isSave && running.id === request.id)) {
    const answer = await running.answer
    if (kind === 'save' && answer?.id === request.id) status = answer.status
  }

  const sending = _post<{ data: BioTemplate }>({
    ...request,
    status,
    apiUrl: '/kelpa/v2/bio/templates',
    bio: true,
  }).then(({ data }) => data.data)
  const mine: Running = {
    id: request.id,
    isSave: kind === 'save',
    answer: sending
      .then(
        ({ data }) => data,
        () => undefined,
      )
      .finally(() => {
        if (running === mine) running = undefined
      }),
  }
  running = mine
  return sending
}
