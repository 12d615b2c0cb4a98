import type { Reader } from '@/utils/read'
import { registerRequest } from './pendingRequests'
import { prepareRequest } from './prepareRequest'
import { RequestError } from './RequestError'
import type { ApiResponse, BodyOptions, Method, QueryOptions } from './RequestOptions'
import { isUnauthorized, send, transport } from './send'
import { freshToken, tokenAfter } from './sessionToken'

export { removePendingRequestImmediately } from './pendingRequests'
export { initRequest } from './sessionToken'

type Request = Awaited<ReturnType<typeof prepareRequest>>['request']

async function sendWithToken<Body>(request: Request, needsToken: boolean): Promise<ApiResponse<Body>> {
  if (!needsToken) return send(request)

  const token = await freshToken()
  if (token) request.headers.set('Authorization', token)
  try {
    return await send(request)
  } catch (error) {
    if (!isUnauthorized(error)) throw error
    request.headers.set('Authorization', await tokenAfter(token))
    return { data: await transport.request(request) }
  }
}

/** Every request to the services; of two to the same address the newer one wins. */
async function call<Body>(method: Method, options: QueryOptions | BodyOptions): Promise<ApiResponse<Body>> {
  const { request, needsToken, replacesOlder } = await prepareRequest(method, options)
  const name = method + request.url
  const { cancelToken, done } = registerRequest(replacesOlder ? name : Symbol(name))
  try {
    return await sendWithToken({ cancelToken, ...request }, needsToken)
  } finally {
    done()
  }
}

/**
 * One verb of the client. With a reader it gives the answer's body, fit for the state; a body that is no record at all
 * counts as a failed request. Without one it gives the bare response.
 */
function verb<Options extends QueryOptions | BodyOptions>(method: Method) {
  function request<Body>(options: Options, read: Reader<Body>): Promise<Body>
  function request<Body = unknown>(options: Options): Promise<ApiResponse<Body>>
  async function request(options: Options, read?: Reader<unknown>) {
    const answer = await call(method, options)
    if (!read) return answer
    const body = answer.data.data
    if (typeof body !== 'object' || body === null || Array.isArray(body)) {
      throw new RequestError(`${options.apiUrl} answered without a record`)
    }
    return read(body)
  }
  return request
}

export const _get = verb<QueryOptions>('get')
export const _delete = verb<QueryOptions>('delete')
export const _post = verb<BodyOptions>('post')
export const _put = verb<BodyOptions>('put')
export const _patch = verb<BodyOptions>('patch')
