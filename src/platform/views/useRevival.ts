import { type RefObject, useRef, useState } from 'react'
import type { WebView } from 'react-native-webview'

/** A page that is too much for the phone would be ended again and again. */
const MOST = 3

/**
 * A phone short of memory ends the web page in a view, mostly while the app is away, and leaves the view blank. An
 * iPhone's can load the page again; Android's is of no use any more, and a new one begins where the first one did.
 */
export function useRevival(view: RefObject<WebView | null>) {
  const revivals = useRef(0)
  const [viewKey, setViewKey] = useState(0)
  const revive = (how: () => void) => () => {
    if (revivals.current++ < MOST) how()
  }
  return {
    viewKey,
    revival: {
      onContentProcessDidTerminate: revive(() => view.current?.reload()),
      onRenderProcessGone: revive(() => setViewKey(viewKey + 1)),
    },
  }
}
