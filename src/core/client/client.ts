import { registerRequest } from './pendingRequests'
import { prepareRequest } from './prepareRequest'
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

export const _get = <Body = unknown>(options: QueryOptions) => call<Body>('get', options)
export const _delete = <Body = unknown>(options: QueryOptions) => call<Body>('delete', options)
export const _post = <Body = unknown>(options: BodyOptions) => call<Body>('post', options)
export const _put = <Body = unknown>(options: BodyOptions) => call<Body>('put', options)
export const _patch = <Body = unknown>(options: BodyOptions) => call<Body>('patch', options)
