// No screen shows this.

import type { GrowingWebViewProps } from './GrowingWebView.types'
import { WebView } from './WebView'

/** A frame cannot dress pages of others nor learn their height: it keeps the size that it is given. */
export function GrowingWebView({ ref, source, style, onNavigationStateChange, onLoadProgress }: GrowingWebViewProps) {
  return <WebView {...{ ref, source, style, onNavigationStateChange, onLoadProgress }} />
}
