import { RequestError } from '@/utils/RequestError'
import { isRecord, type Reader } from '@/utils/read'
import { registerRequest, sendInTurn } from './pendingRequests'
import { prepareRequest } from './prepareRequest'
import type { ApiResponse, BodyOptions, Method, QueryOptions } from './RequestOptions'
import { isUnauthorized, type PreparedRequest, send, transport } from './send'
import { freshToken, sameSession, tokenAfter } from './sessionToken'

export { removePendingRequestImmediately } from './pendingRequests'
export { initRequest } from './sessionToken'

type Prepared = ReturnType<typeof prepareRequest>

async function sendWithToken(request: PreparedRequest, needsToken: boolean): Promise<ApiResponse> {
  if (!needsToken) return send(request)

  const isStillWanted = sameSession()
  const token = await freshToken()
  if (token) request.headers.set('Authorization', token)
  try {
    return await send(request)
  } catch (error) {
    if (!isUnauthorized(error) || !isStillWanted()) throw error
    request.headers.set('Authorization', await tokenAfter(token))
    return { data: await transport.request(request) }
  }
}

/** Of two requests to the same address the newer one wins, unless they go out in turn. */
async function sendRegistered({ request, needsToken, inTurn, purpose = '', replacesOlder }: Prepared) {
  const name = request.method + request.url + purpose
  const { cancelToken, done } = registerRequest(replacesOlder ? name : Symbol(name))
  const sendIt = () => sendWithToken({ ...request, cancelToken }, needsToken)
  try {
    return await (inTurn ? sendInTurn(name, sendIt) : sendIt())
  } finally {
    done()
    // The answer may have come just as its account ended: then it counts as cancelled.
    cancelToken.throwIfRequested()
  }
}

function readBody(body: unknown, read: Reader<unknown>, apiUrl: string) {
  if (isRecord(body)) return read(body)
  throw new RequestError(`${apiUrl} answered without a record`)
}

const isPage = (body: unknown) => typeof body === 'string' && body.trimStart().startsWith('<')

/**
 * One verb of the client. With a reader it gives the answer's body, fit for the state; a body that is no record at all
 * counts as a failed request. Without one it gives the bare response, which is no web page either.
 */
function verb<Options extends QueryOptions | BodyOptions>(method: Method) {
  function request<Body>(options: Options, read: Reader<Body>): Promise<Body>
  function request(options: Options): Promise<ApiResponse>
  async function request(options: Options, read?: Reader<unknown>) {
    const prepared = prepareRequest(method, options)
    const answer = await sendRegistered(prepared)
    const body = answer.data.data
    if (read) return readBody(body, read, options.apiUrl)
    // A captive portal or proxy answered, not the service.
    if (isPage(body) && !prepared.isPage) throw new RequestError(`${options.apiUrl} answered with a web page`)
    return answer
  }
  return request
}

export const _get = verb<QueryOptions>('get')
export const _delete = verb<QueryOptions>('delete')
export const _post = verb<BodyOptions>('post')
export const _put = verb<BodyOptions>('put')
export const _patch = verb<BodyOptions>('patch')
