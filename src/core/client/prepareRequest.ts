import { AxiosHeaders } from 'axios'
import { stringify } from 'qs'
import { setting } from '@/core/setting'
import { keyValueStore } from '@/platform/storage/keyValueStore'
import { guardedHeaders } from '@/platform/system/guardedHeaders'
import { getZone } from '@/utils/getZone'
import { AppUserAgent } from './AppUserAgent'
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

const storedText = (key: string) => keyValueStore.get(key).catch(() => null)

async function commonRequestHeaders() {
  const [testMode, deviceId, userAgent] = await Promise.all([
    storedText('KELPA_SWITCH_TEST_MODE'),
    storedText('deviceId'),
    AppUserAgent().catch(() => ''),
  ])
  return {
    'X-Requested-With': 'XMLHttpRequest',
    'X-QV-Account-Type': testMode === 'true' ? 'TestAccountType' : 'NorMalAccountType',
    // It is stored as JSON, whose quotes don't belong to it.
    ...(deviceId && { 'X-QV-App-Device-Id': deviceId.replaceAll('"', '') }),
    ...(userAgent && guardedHeaders({ 'User-Agent': userAgent })),
    timeZone: getZone(),
    timeZoneVal: String(new Date().getTimezoneOffset() / -60),
  }
}

/** Turns what a caller asks for into what is sent, all but the token. */
export async function prepareRequest(method: Method, options: QueryOptions | BodyOptions) {
  const isQuery = method === 'get' || method === 'delete'
  const { data, ...others } = options
  const { apiUrl, auth, user, authhavetoken, bio, host, headers, quiet, onUploadProgress, cancelToken, ...sent } = (
    isQuery ? { ...others, ...(data as object) } : options
  ) as BodyOptions

  const address = baseAddress({ auth, user, authhavetoken, bio, host }) + apiUrl
  const query = isQuery && stringify(sent, method === 'get' ? { arrayFormat: 'repeat' } : {})
  const allHeaders = AxiosHeaders.from({ ...headers, ...(await commonRequestHeaders()) })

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
      ...(cancelToken && { cancelToken }),
    },
    needsToken: !auth,
    replacesOlder: !(sent.withMock || cancelToken || NEVER_CANCELLED.includes(apiUrl)),
  }
}
