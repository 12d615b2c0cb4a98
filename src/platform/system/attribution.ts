import { SystemEvent } from './SystemEvent'

/** What the attribution service reports when a link has opened the app. */
export interface AttributionLink {
  deepLinkStatus: string
  data?: { path?: string }
}

interface AttributionOptions {
  devKey: string
  appId: string
  inviteLinkTemplate: string
  /** Seconds to wait for the answer to the iOS tracking prompt. */
  trackingPromptTimeout: number
}

const links = new SystemEvent<AttributionLink>()

/** No service is connected yet: it gets an account's client library here, and nothing else has to change. */
export const attribution = {
  start(_options: AttributionOptions) {},
  logEvent(_name: string, _values: object) {},
  /** Calls back for every link of the service that opens the app; gives the function that ends it. */
  onLink: (listener: (link: AttributionLink) => void) => links.listen(listener),
  raiseLink: (link: AttributionLink) => links.raise(link),
}
