import { useImperativeHandle, useRef } from 'react'
import { WebView as NativeWebView } from 'react-native-webview'
import type { WebViewHandle, WebViewProps } from './WebView.types'

/** A web page inside the app. */
export function WebView({ ref, onLoadProgress, ...props }: WebViewProps) {
  const view = useRef<NativeWebView>(null)
  useImperativeHandle<WebViewHandle | null, WebViewHandle | null>(ref, () => view.current, [])
  return (
    <NativeWebView
      {...props}
      ref={view}
      originWhitelist={['http://*', 'https://*']}
      onLoadProgress={onLoadProgress && (({ nativeEvent }) => onLoadProgress(nativeEvent.progress))}
    />
  )
}
