import type { ReactElement, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface WebPage {
  url: string
  canGoBack: boolean
  canGoForward: boolean
}

export interface WebViewHandle {
  goBack: () => void
  goForward: () => void
  reload: () => void
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>
  source: { uri: string; headers?: Record<string, string> }
  style?: StyleProp<ViewStyle>
  /** Begins without anybody's logins. A browser keeps its own. */
  incognito?: boolean
  /** Every page that opens, redirects included; a browser tells only those of the app's own origin. */
  onNavigationStateChange?: (page: WebPage) => void
  /** From 0 to 1. */
  onLoadProgress?: (fraction: number) => void
  onError?: () => void
  /** Takes the place of a page that can't be reached; browsers don't tell. */
  renderFailure?: (reload: () => void) => ReactElement
}
