import type { AppBridge } from './appBridge.types'

/** A page has no push token, no haptics, no settings page and no TikTok login of the phone. */
export const appBridge: AppBridge = {
  getFCMToken() {},
  fIRAnalyticsLogEvent() {},
  callTTAuthorizedLogin() {},
  openNetworkSettings() {},
  showFeedback() {},
  showNotificationErrorFeedback() {},
}
