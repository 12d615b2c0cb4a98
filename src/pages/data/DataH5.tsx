import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useInFront } from '@/components/screens/useInFront'
import { onHardwareBack } from '@/platform/input/hardwareBack'
import { WebView } from '@/platform/views/WebView'
import type { WebViewHandle } from '@/platform/views/WebView.types'
import type { ScreenProps } from '@/types/routes'

/** A page of the web. The phone's own back button leads back in it first. */
export function DataH5({ route }: ScreenProps<'DataH5'>) {
  const page = useRef<WebViewHandle>(null)
  const [canGoBack, setCanGoBack] = useState(false)
  const isInFront = useInFront()

  useEffect(
    () => (canGoBack && isInFront ? onHardwareBack(() => page.current?.goBack()) : undefined),
    [canGoBack, isInFront],
  )

  const uri = route.params?.uri
  if (!uri) return null
  return (
    <WebView
      ref={page}
      source={{ uri }}
      style={styles.page}
      onNavigationStateChange={({ canGoBack }) => setCanGoBack(canGoBack)}
    />
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
