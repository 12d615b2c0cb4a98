// No screen shows this.

import { useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebView } from 'react-native-webview'
import type { GrowingWebViewProps } from './GrowingWebView.types'
import { usePagesOnly } from './usePagesOnly'
import { useRevival } from './useRevival'
import type { WebViewHandle } from './WebView.types'

/** Dresses the page and tells its height whenever that changes. */
const pageScript = (css: string, viewport: string) => `
  document.head.appendChild(Object.assign(document.createElement('style'), { textContent: ${JSON.stringify(css)} }));
  document.head.appendChild(Object.assign(document.createElement('meta'), { name: 'viewport', content: ${JSON.stringify(viewport)} }));
  new ResizeObserver(() => window.ReactNativeWebView.postMessage(String(document.documentElement.offsetHeight)))
    .observe(document.documentElement);
  true;`

/** A web page as tall as its content. */
export function GrowingWebView({ ref, appName, css, viewport, style, onLoadProgress, ...props }: GrowingWebViewProps) {
  const view = useRef<WebView>(null)
  const pages = usePagesOnly()
  const { viewKey, revival } = useRevival(view)
  const [height, setHeight] = useState(0)
  useImperativeHandle<WebViewHandle | null, WebViewHandle | null>(ref, () => view.current)

  return (
    <WebView
      key={viewKey}
      {...props}
      {...pages}
      {...revival}
      ref={view}
      style={[style, height > 0 && { height }]}
      applicationNameForUserAgent={appName}
      injectedJavaScript={pageScript(css, viewport)}
      androidLayerType="software"
      onMessage={({ nativeEvent }) => setHeight(Number(nativeEvent.data) || 0)}
      onLoadProgress={onLoadProgress && (({ nativeEvent }) => onLoadProgress(nativeEvent.progress))}
      // a page that failed shows blank
      renderError={() => <View style={StyleSheet.absoluteFill} />}
    />
  )
}
