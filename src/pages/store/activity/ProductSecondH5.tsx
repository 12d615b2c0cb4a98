import { useRef, useState } from 'react'
import { useBackButton } from '@/platform/input/useBackButton'
import { WebView } from '@/platform/views/WebView'
import type { WebViewHandle } from '@/platform/views/WebView.types'
import type { ScreenProps } from '@/types/routes'

/** A campaign that is a web page. */
export function ProductSecondH5({ route }: ScreenProps<'ProductSecondH5'>) {
  const view = useRef<WebViewHandle>(null)
  const [canGoBack, setCanGoBack] = useState(false)
  useBackButton(canGoBack ? () => view.current?.goBack() : undefined)

  const { uri } = route.params ?? {}
  if (!uri) return null
  return (
    <WebView
      ref={view}
      source={{ uri }}
      style={{ flex: 1 }}
      onNavigationStateChange={page => setCanGoBack(page.canGoBack)}
    />
  )
}
