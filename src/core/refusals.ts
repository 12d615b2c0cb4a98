const listeners = new Set<() => void>()

/** Hears of each input that is refused, also for the same reason as the last one. */
export function onRefusal(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export function noteRefusal() {
  for (const listener of listeners) listener()
}
