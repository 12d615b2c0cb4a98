import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LoadingToast } from '@/components/overlays/LoadingToast'
import { Site } from '@/components/screens/Site'
import { ConvertResult } from '@/components/sharing/ConvertResult'
import { RateSheet } from '@/components/sharing/RateSheet'
import { COLORS } from '@/core/look/styles'
import { trackClick, trackPageExposure } from '@/core/tracking/track'
import { useBackButton } from '@/platform/input/useBackButton'
import type { WebPage, WebViewHandle } from '@/platform/views/WebView.types'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { BubbleKey } from '@/utils/guideBubbles'
import { rateArea } from '@/utils/retailerTerms'
import { LoadProgressBar } from './LoadProgressBar'
import { ShopBar } from './ShopBar'
import { useCreateLink } from './useCreateLink'
import { useReload } from './useReload'

const BUBBLES: Record<string, BubbleKey | undefined> = {
  post: 'ADDPOST_RETAILERS_LINK',
  product: 'ADDPRODUCT_RETAILERS_LINK',
}

/** A retailer's shop, to browse in. */
export function Shop({ address, from = '' }: { address: string; from?: string }) {
  const dispatch = useAppDispatch()
  const retailer = useAppSelector(state => state.retailers.currentSelectRetailer.item) ?? {}
  const isConverting = useAppSelector(state => state.convert.fetchingConvert)
  const view = useRef<WebViewHandle>(null)
  const [page, setPage] = useState<Partial<WebPage>>({})
  const [progress, setProgress] = useState(0)
  const [showsRate, setShowsRate] = useState(false)

  // The way in is no page of the shop, and stays in view until its first one has come.
  const url = page.url && page.url !== address ? page.url : (retailer.link ?? address)
  const bubble = BUBBLES[from] ?? 'RETAILERS_LINK'
  const createLink = useCreateLink(url, bubble)

  useBackButton(page.canGoBack ? () => view.current?.goBack() : undefined)
  useReload(() => view.current?.reload())

  const click = (eventName: string, place: string) =>
    trackClick(dispatch, { eventName: `${eventName}_retailer_detailer`, spmCurr: `vavorudi.retailer_det.${place}` })

  return (
    <View style={styles.page}>
      <LoadProgressBar progress={progress} />
      <Site
        ref={view}
        source={{ uri: address }}
        style={styles.shop}
        onNavigationStateChange={setPage}
        onLoadProgress={setProgress}
      />
      <ShopBar
        canGoBack={page.canGoBack ?? false}
        canGoForward={page.canGoForward ?? false}
        bubble={bubble}
        onBack={() => {
          click('back', 'back')
          view.current?.goBack()
        }}
        onForward={() => {
          click('forward', 'forward')
          view.current?.goForward()
        }}
        onCreateLink={createLink}
        onCommission={() => {
          click('rate', 'rate')
          trackPageExposure(dispatch, rateArea(retailer))
          setShowsRate(true)
        }}
      />
      <ConvertResult address={url} retailer={retailer} />
      <RateSheet retailer={retailer} active={showsRate} onClose={() => setShowsRate(false)} />
      <LoadingToast modal visible={isConverting} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  shop: { flex: 1 },
})
