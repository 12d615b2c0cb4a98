import { isAxiosError } from 'axios'
import { reportMistake } from '@/platform/system/crash'
import { isRequestError, Refusal } from '@/utils/RequestError'
import { maybe, number, recordOf, text } from '@/utils/read'

const NOT_FOUND = 5

/** The failures that the client itself has shown: by its alert, or by leading to the login. */
export const told = new WeakSet<object>()

const refusal = recordOf<{ code: number | undefined; message: string; error: string; msg: string }>({
  code: maybe(number),
  message: text,
  error: text,
  msg: text,
})

/**
 * What a failed request tells, for those who show it. Any other error that was caught with it is a mistake of ours:
 * it is reported, and the creator sees what a lost connection would show.
 */
export function requestFailure(error: unknown) {
  if (!isRequestError(error)) reportMistake(error)
  const { response, code } = isAxiosError<unknown>(error) ? error : {}
  const isSoft = error instanceof Refusal
  const body = refusal(isSoft ? error.body : response?.data)
  const status = response?.status ?? 0
  const isCanceled = code === 'ERR_CANCELED'
  return {
    /** A newer request took its place, or its screen has gone: nothing to tell anybody. */
    isCanceled,
    /** The creator knows it from the client. */
    isTold: isRequestError(error) && told.has(error),
    /** No answer came for want of a connection, which says nothing about the request. */
    isCutOff: isAxiosError(error) && !response && !isCanceled,
    /** Absent when no answer came. */
    status: response?.status,
    /** A service refused it for a reason of its own. */
    isRefusal: isSoft || (status >= 400 && status < 500),
    /** The service's reason; NaN when it gave none. */
    code: body.code ?? Number.NaN,
    /** The service has no such record, or no longer. */
    isGone: body.code === NOT_FOUND,
    /** The service's words, which may be empty. */
    text: body.message || body.error || body.msg,
    body,
  }
}

export type RequestFailure = ReturnType<typeof requestFailure>

/** `await _get(…).catch(noAnswer)`: for steps that go on without an answer. */
export function noAnswer(error: unknown): undefined {
  requestFailure(error)
}
