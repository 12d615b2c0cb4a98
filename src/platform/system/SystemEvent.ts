type Listener<Payload> = (payload: Payload) => void

/** Something that is reported to the app, perhaps before anybody can listen: then it waits for its first listener. */
export class SystemEvent<Payload> {
  private listeners = new Set<Listener<Payload>>()
  private unheard: Payload[] = []
  /** The last time; 0 is never. */
  raisedAt = 0

  listen(listener: Listener<Payload>) {
    this.listeners.add(listener)
    for (const payload of this.unheard.splice(0)) listener(payload)
    return () => {
      this.listeners.delete(listener)
    }
  }

  raise(payload: Payload) {
    this.raisedAt = Date.now()
    if (!this.listeners.size) this.unheard.push(payload)
    for (const listener of this.listeners) listener(payload)
  }
}
