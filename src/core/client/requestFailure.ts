import { isAxiosError } from 'axios'
import type { ErrorBody } from '@/types/common'

/** What a failed request tells, for those who show it. */
export function requestFailure(error: unknown) {
  const { response, code } = isAxiosError<ErrorBody>(error) ? error : {}
  const body = response?.data
  const status = response?.status ?? 0
  return {
    /** A newer request took its place, or its screen has gone: nothing to tell anybody. */
    isCanceled: code === 'ERR_CANCELED',
    /** Absent when no answer came. */
    status: response?.status,
    /** A service refused it for a reason of its own. */
    isRefusal: status >= 400 && status < 500,
    /** The service's reason; NaN when it gave none. */
    code: Number(body?.code),
    /** The service's words, which may be empty. */
    text: body?.message || body?.error || '',
    body,
  }
}
