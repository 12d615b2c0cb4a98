import { useImperativeHandle, useRef } from 'react'
import { WebView as NativeWebView } from 'react-native-webview'
import { usePagesOnly } from './usePagesOnly'
import { useRevival } from './useRevival'
import type { WebViewHandle, WebViewProps } from './WebView.types'

/** A web page inside the app. */
export function WebView({ ref, onLoadProgress, ...props }: WebViewProps) {
  const view = useRef<NativeWebView>(null)
  const pages = usePagesOnly()
  const { viewKey, revival } = useRevival(view)
  useImperativeHandle<WebViewHandle | null, WebViewHandle | null>(ref, () => view.current)

  /** The app has no second window: such a page opens in this one. */
  function openHere(url: string) {
    if (/^https?:/i.test(url)) view.current?.injectJavaScript(`location.href = ${JSON.stringify(url)}; true`)
  }

  return (
    <NativeWebView
      key={viewKey}
      {...props}
      {...pages}
      {...revival}
      ref={view}
      onOpenWindow={({ nativeEvent }) => openHere(nativeEvent.targetUrl)}
      onLoadProgress={onLoadProgress && (({ nativeEvent }) => onLoadProgress(nativeEvent.progress))}
    />
  )
}
