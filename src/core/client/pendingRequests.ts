import axios, { type Canceler } from 'axios'
import { setting } from '@/core/setting'

/** Cancels what is under way, by method and full address; requests that may run side by side get a symbol for a key. */
const pending = new Map<string | symbol, Canceler>()

function cancel(key: string | symbol) {
  pending.get(key)?.(String(key))
  pending.delete(key)
}

/** Registers a request; an older one with the same name is cancelled. */
export function registerRequest(name: string | symbol) {
  cancel(name)
  const { token, cancel: canceler } = axios.CancelToken.source()
  pending.set(name, canceler)
  return {
    cancelToken: token,
    done() {
      if (pending.get(name) === canceler) pending.delete(name)
    },
  }
}

/** The newest of the requests that go out one after another, by method and address. */
const lines = new Map<string, Promise<unknown>>()

/** Sends a request once all older ones in its line have ended, however they did. */
export function sendInTurn<Answer>(name: string, send: () => Promise<Answer>) {
  const answer = (lines.get(name) ?? Promise.resolve()).then(send, send)
  lines.set(name, answer)
  return answer
}

/**
 * Cancels requests to the main service; `url` is the path with the query exactly as sent, `method` in lower case, and
 * `purpose` stands where the request has one.
 */
export function removePendingRequestImmediately(list: { method?: string; url?: string; purpose?: string }[]) {
  for (const { method, url, purpose = '' } of list) {
    if (method && url) cancel(method + setting('VITE_HOST') + url + purpose)
  }
}

/** Cancels all whose answers would belong to somebody who is no longer signed in; reports of events go on. */
export function cancelAccountRequests() {
  for (const name of [...pending.keys()]) {
    if (!String(name).includes('/infra/v1/tags/')) cancel(name)
  }
}
