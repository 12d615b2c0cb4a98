const listeners = new Set<() => void>()

/** Hears of each input that the app doesn't take, also for the same reason as the last one. */
export function onInputFault(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export function noteInputFault() {
  for (const listener of listeners) listener()
}
