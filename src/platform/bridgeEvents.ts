import type { BridgeEvents } from './appBridge.types'

type Listener<Payload> = (payload: Payload) => void

class Event<Payload> {
  private listeners = new Set<Listener<Payload>>()
  private unheard: Payload[] = []

  listen(listener: Listener<Payload>) {
    this.listeners.add(listener)
    for (const payload of this.unheard.splice(0)) listener(payload)
    return () => {
      this.listeners.delete(listener)
    }
  }

  raise(payload: Payload) {
    if (!this.listeners.size) this.unheard.push(payload)
    for (const listener of this.listeners) listener(payload)
  }
}

/**
 * What the system reports to the app. An event that nobody listens to yet waits for its first listener:
 * the tap that opened the app comes before any screen.
 */
export const bridgeEvents: { [Name in keyof BridgeEvents]: Event<BridgeEvents[Name]> } = {
  onFCMToken: new Event(),
  onTTResp: new Event(),
  onSendPushInfo: new Event(),
  onAppLink: new Event(),
}
