import { Platform } from 'react-native'
import { RoomBelowScroll } from '@/components/overlays/KeyboardRoom'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { WebView } from '@/platform/views/WebView'
import type { WebViewProps } from '@/platform/views/WebView.types'

/** Since then web pages make room for the keyboard by themselves. */
const ANDROID_10 = 29

/** Web pages to browse in. On phones it says when one can't be reached. */
export const Site = (props: WebViewProps) => (
  <>
    <WebView renderFailure={reload => <OfflinePage reload={reload} />} {...props} />
    {Number(Platform.Version) < ANDROID_10 && <RoomBelowScroll />}
  </>
)
