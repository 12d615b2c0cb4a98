import { useRef } from 'react'
import { Linking } from 'react-native'

/** How soon after a touch a link has been tapped. */
const TAP = 1000

/** Lets a web view open pages and nothing else: an advert could open other apps, a link into this one, or the camera. */
export function usePagesOnly() {
  const touchedAt = useRef(0)
  return {
    // What this list lacks, the web view would hand to the system unasked.
    originWhitelist: ['*'],
    // iPhones would ask her at each page. On Android `plugins/withPrivateCamera.ts` does the same.
    mediaCapturePermissionGrantType: 'deny' as const,
    onTouchStart() {
      touchedAt.current = Date.now()
    },
    onShouldStartLoadWithRequest({ url }: { url: string }) {
      const isTapped = Date.now() - touchedAt.current < TAP
      if (isTapped && /^(tel|mailto):/i.test(url)) Linking.openURL(url).catch(() => {})
      return /^(https?|about|blob):/i.test(url)
    },
  }
}
