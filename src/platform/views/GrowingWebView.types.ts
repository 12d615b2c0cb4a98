import type { WebViewProps } from './WebView.types'

export interface GrowingWebViewProps extends WebViewProps {
  /** Follows the app's name in what the page learns of the browser. */
  appName: string
  /** Style text that every page gets. */
  css: string
  viewport: string
  scalesPageToFit?: boolean
  mediaPlaybackRequiresUserAction?: boolean
  allowsInlineMediaPlayback?: boolean
}
