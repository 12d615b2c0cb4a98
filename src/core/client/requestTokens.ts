import { envelope, tokenRecord } from '@/utils/answers/account'
import { RequestError } from '@/utils/RequestError'
import { prepareRequest } from './prepareRequest'
import { send } from './send'

/**
 * Asks the account service for tokens; gives none when it refuses.
 * These requests stand apart from all others: nothing cancels them, and they wait for no token themselves.
 */
export async function requestTokens(apiUrl: string, body: object, headers?: Record<string, string>) {
  const { request } = prepareRequest('post', { ...body, apiUrl, headers, auth: true })
  const answer = (await send(request)).data.data
  const tokens = tokenRecord(answer)
  // A maintenance page, say, has no word of a refusal, which would end the creator's session.
  if (!tokens && !envelope(answer).meta.code) throw new RequestError(`${apiUrl} gave neither tokens nor a refusal`)
  return tokens
}
