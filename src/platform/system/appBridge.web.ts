import type { AppBridge } from './appBridge.types'
import { callTTAuthorizedLogin } from './callTTAuthorizedLogin'

/** A page has no push token, no haptics and no settings page. */
export const appBridge: AppBridge = {
  getFCMToken() {},
  fIRAnalyticsLogEvent() {},
  callTTAuthorizedLogin,
  openNetworkSettings() {},
  showFeedback() {},
  showNotificationErrorFeedback() {},
}
