import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useBackButton } from '@/platform/input/useBackButton'
import type { WebViewHandle } from '@/platform/views/WebView.types'
import { Site } from './Site'

/** A page of the web as a screen. The phone's own back button leads back in it first. */
export function WebPage({ uri }: { uri?: string }) {
  const view = useRef<WebViewHandle>(null)
  const [canGoBack, setCanGoBack] = useState(false)
  useBackButton(canGoBack ? () => view.current?.goBack() : undefined)

  if (!uri) return null
  return (
    <Site
      ref={view}
      source={{ uri }}
      style={styles.page}
      onNavigationStateChange={page => setCanGoBack(page.canGoBack)}
    />
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
