import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebView as NativeWebView } from 'react-native-webview'
import { forgetWebLogins } from '@/platform/storage/webLogins'
import { PageWait } from './PageWait'
import { usePagesOnly } from './usePagesOnly'
import { useRevival } from './useRevival'
import type { WebViewHandle, WebViewProps } from './WebView.types'

/** Of its progress: by then a page shows something, though much may still be on its way. */
const IS_DRAWN = 0.5

/** A web page inside the app. */
export function WebView({ ref, incognito, onLoadProgress, renderFailure, ...props }: WebViewProps) {
  const view = useRef<NativeWebView>(null)
  const pages = usePagesOnly()
  const { viewKey, revival } = useRevival(view)
  const [isDrawn, setIsDrawn] = useState(false)
  useImperativeHandle<WebViewHandle | null, WebViewHandle | null>(ref, () => view.current)

  useEffect(() => (incognito ? forgetWebLogins : undefined), [incognito])

  /** The app has no second window: such a page opens in this one. */
  function openHere(url: string) {
    if (/^https?:/i.test(url)) view.current?.injectJavaScript(`location.href = ${JSON.stringify(url)}; true`)
  }

  function reload() {
    setIsDrawn(false)
    view.current?.reload()
  }

  return (
    <NativeWebView
      key={viewKey}
      {...props}
      incognito={incognito}
      {...pages}
      {...revival}
      ref={view}
      startInLoadingState
      renderLoading={() => (isDrawn ? <View /> : <PageWait />)}
      renderError={renderFailure && (() => <View style={styles.failure}>{renderFailure(reload)}</View>)}
      onOpenWindow={({ nativeEvent }) => openHere(nativeEvent.targetUrl)}
      onLoadProgress={({ nativeEvent: { progress } }) => {
        setIsDrawn(progress > IS_DRAWN)
        onLoadProgress?.(progress)
      }}
    />
  )
}

const styles = StyleSheet.create({
  failure: { ...StyleSheet.absoluteFill, backgroundColor: '#ffffff' },
})
