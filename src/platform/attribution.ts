/** What the attribution service reports when a link has opened the app. */
export interface AttributionLink {
  deepLinkStatus: string
  data?: { path?: string }
}

export interface AttributionOptions {
  devKey: string
  appId: string
  inviteLinkTemplate: string
  /** Seconds to wait for the answer to the iOS tracking prompt. */
  trackingPromptTimeout: number
}

type Listener = (link: AttributionLink) => void

const listeners = new Set<Listener>()

/** No service is connected yet: it gets an account's client library here, and nothing else has to change. */
export const attribution = {
  start(_options: AttributionOptions) {},
  logEvent(_name: string, _values: object) {},
  /** Calls back for every link of the service that opens the app; gives the function that ends it. */
  onLink(listener: Listener) {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
  raiseLink(link: AttributionLink) {
    for (const listener of listeners) listener(link)
  },
}
