import { AxiosHeaders } from 'axios'
import { setting } from '@/core/setting'
import { queryText } from './queryText'
import type { BodyOptions, Method, QueryOptions, Routing } from './RequestOptions'

const UPLOAD_PATH = '/paas/s3/object/kelpa-downloads'

/** Several requests to these may be under way at once. */
const NEVER_CANCELLED = ['/infra/v1/tags/mobile', '/infra/v1/tags/mobile/batch', '/kelpa/v3/metrics/user/core']

function baseAddress({ auth, user, authhavetoken, bio, host }: Routing) {
  if (auth) return setting('OAUTH_BASE_URL')
  if (user) return setting('USER_BASE_URL')
  if (authhavetoken) return setting('OAUTH_BASE_URL')
  if (bio) return setting('BIO_BASE_URL')
  return host || setting('VITE_HOST')
}

/** Turns what a caller asks for into what is sent, all but the token and the device's own headers. */
export function prepareRequest(method: Method, options: QueryOptions | BodyOptions) {
  const isQuery = method === 'get' || method === 'delete'
  const { data, ...others } = options
  const {
    apiUrl,
    auth,
    user,
    authhavetoken,
    bio,
    host,
    headers,
    quiet,
    isPage,
    inTurn,
    purpose,
    onUploadProgress,
    signal,
    ...sent
  } = (isQuery ? { ...others, ...(data as object) } : options) as BodyOptions

  const address = baseAddress({ auth, user, authhavetoken, bio, host }) + apiUrl
  const query = isQuery && queryText(sent, method === 'get' ? 'repeated' : 'numbered')
  const allHeaders = AxiosHeaders.from({ ...headers })

  const isUpload = !isQuery && apiUrl === UPLOAD_PATH
  // The transport sets the type of a form itself, with the boundary between its parts.
  if (isUpload) allHeaders.delete('Content-Type')
  const body = isUpload ? data : sent

  return {
    request: {
      method,
      url: query ? `${address}?${query}` : address,
      headers: allHeaders,
      data: isQuery ? undefined : body,
      timeout: sent.timeout,
      quiet,
      onUploadProgress,
      signal,
    },
    needsToken: !auth,
    isPage,
    inTurn,
    purpose,
    replacesOlder: !(inTurn || sent.withMock || signal || NEVER_CANCELLED.includes(apiUrl)),
  }
}
