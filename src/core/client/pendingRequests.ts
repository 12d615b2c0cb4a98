import axios, { type Canceler, type CancelToken } from 'axios'
import { setting } from '@/core/setting'

/** How to cancel each request under way, by its method and full address. */
const pending = new Map<string, Canceler>()

function cancel(key: string) {
  pending.get(key)?.(key)
  pending.delete(key)
}

/** Registers a request in place of an older one to the same address, which is cancelled. */
export function registerRequest(method: string, url: string): { cancelToken: CancelToken; done: () => void } {
  const key = method + url
  cancel(key)
  const { token, cancel: canceler } = axios.CancelToken.source()
  pending.set(key, canceler)
  return {
    cancelToken: token,
    done() {
      if (pending.get(key) === canceler) pending.delete(key)
    },
  }
}

/** Cancels requests to the main service; `url` is the path with the query exactly as sent, `method` in lower case. */
export function removePendingRequestImmediately(list: { method?: string; url?: string }[]) {
  for (const { method, url } of list) {
    if (method && url) cancel(method + setting('VITE_HOST') + url)
  }
}

/** Their answers would belong to somebody who is no longer signed in. */
export function cancelAllRequests() {
  for (const key of [...pending.keys()]) cancel(key)
}
