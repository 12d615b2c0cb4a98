/** What the app asks of the phone's system; the answers arrive as events. */
export interface AppBridge {
  /** Asks for the push token: "onFCMToken". */
  getFCMToken(): void
  /** Reports to the app-analytics service. */
  fIRAnalyticsLogEvent(name: string, params: object): void
  /** Starts the TikTok login: "onTTResp". */
  callTTAuthorizedLogin(): void
  /** Opens the app's page in the system settings. */
  openNetworkSettings(callback?: () => void): void
  /** A light haptic. */
  showFeedback(): void
  /** The haptic of a refusal. */
  showNotificationErrorFeedback(): void
}

export interface BridgeEvents {
  onFCMToken: { fcmToken: string }
  onTTResp: { authCode: string }
  onSendPushInfo: PushTap
  /** A link that opens the app, the one that started it included. */
  onAppLink: string
}

/** A push notification that was tapped, in the same form on every system. */
export interface PushTap {
  title?: string
  body?: string
  messageId?: string
  routerName?: string
  params?: unknown
  eventName?: string
}
