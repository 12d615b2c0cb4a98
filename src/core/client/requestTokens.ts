import { tokenRecord } from '@/utils/answers/account'
import { prepareRequest } from './prepareRequest'
import { send } from './send'

/**
 * Asks the account service for tokens; gives none when it refuses.
 * These requests stand apart from all others: nothing cancels them, and they wait for no token themselves.
 */
export async function requestTokens(apiUrl: string, body: object, headers?: Record<string, string>) {
  const { request } = prepareRequest('post', { ...body, apiUrl, headers, auth: true })
  return tokenRecord((await send(request)).data.data)
}
