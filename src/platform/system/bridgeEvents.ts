import type { BridgeEvents } from './appBridge.types'
import { SystemEvent } from './SystemEvent'

/** What the system reports to the app; the tap that opened it comes before any screen. */
export const bridgeEvents: { [Name in keyof BridgeEvents]: SystemEvent<BridgeEvents[Name]> } = {
  onFCMToken: new SystemEvent(),
  onTTResp: new SystemEvent(),
  onSendPushInfo: new SystemEvent(),
  onAppLink: new SystemEvent(),
}
