/** For requests that one place waits for: each gets a signal, which the next one aborts, or whoever waits no more. */
export function latestOnly() {
  let latest = new AbortController()
  const stop = () => latest.abort()
  return {
    stop,
    begin() {
      stop()
      latest = new AbortController()
      return latest.signal
    },
  }
}
