import ArrowLeft from 'lucide-react-native/icons/arrow-left'
import ArrowRight from 'lucide-react-native/icons/arrow-right'
import ExternalLink from 'lucide-react-native/icons/external-link'
import Link from 'lucide-react-native/icons/link'
import RotateCw from 'lucide-react-native/icons/rotate-cw'
import X from 'lucide-react-native/icons/x'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { aimProducts } from '@/actions/product/aimProducts'
import { getConvertData } from '@/actions/retailers/convert'
import { HeaderIcon } from '@/components/header/HeaderIcon'
import { HeaderTitle } from '@/components/header/HeaderTitle'
import { LoadingToast } from '@/components/overlays/LoadingToast'
import { Site } from '@/components/screens/Site'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { ConvertResult } from '@/components/sharing/ConvertResult'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { openLink } from '@/core/openLink'
import { trackClick } from '@/core/tracking/track'
import { getProductDetailExData } from '@/core/tracking/trackEventData'
import { useBackButton } from '@/platform/input/useBackButton'
import type { WebPage, WebViewHandle } from '@/platform/views/WebView.types'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Product } from '@/types/product'

interface ProductBuyNowProps {
  item: Product
  url: string
  /** It loads out of sight before it is wanted. */
  isShown: boolean
  onClose: () => void
}

/** For a page that fails out of sight: phones would read "No Internet Connection" out over the product. */
const SILENT_FAILURE = { renderFailure: () => <View /> }

/** The product's shop inside the app; any of its pages can be turned into a link. */
export function ProductBuyNow({ item, url, isShown, onClose }: ProductBuyNowProps) {
  const dispatch = useAppDispatch()
  const moveOn = useMoveOn()
  const { top, bottom } = useSafeAreaInsets()
  const isConverting = useAppSelector(state => state.convert.fetchingConvert)
  const view = useRef<WebViewHandle>(null)
  const [page, setPage] = useState<Partial<WebPage>>({})
  const [visit, setVisit] = useState(0)
  const address = page.url || url
  useEffect(() => (isShown ? dispatch(aimProducts('FOR_REATILERS_SHOW')) : undefined), [isShown, dispatch])
  useBackButton(isShown && page.canGoBack ? () => view.current?.goBack() : undefined)

  /** The next visit begins at the product again, with a new view: an iPhone takes one step back at a time. */
  const close = () => {
    setPage({})
    setVisit(visit + 1)
    onClose()
  }
  const report = (what: 'jump' | 'chain') => {
    const eventName = `product_originallink_${what}`
    trackClick(dispatch, { eventName, spmCurr: `vavorudi.stpd.${eventName}`, eventData: getProductDetailExData(item) })
  }
  const openOutside = () => {
    report('jump')
    void openLink(url)
  }
  const convert = () => {
    report('chain')
    void dispatch(getConvertData({ url: address, moveOn }))
  }

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.bar}>
        <HeaderIcon icon={X} label="Close the shop" onPress={close} />
        <HeaderTitle display text={item.sku.siteName} />
        <HeaderIcon icon={RotateCw} label="Refresh" onPress={() => view.current?.reload()} />
      </View>
      <Site
        key={visit}
        ref={view}
        source={{ uri: url }}
        style={styles.shop}
        onNavigationStateChange={setPage}
        {...(!isShown && SILENT_FAILURE)}
      />
      <View style={[styles.bar, styles.controls]}>
        <HeaderIcon
          icon={ArrowLeft}
          label="Previous page"
          color={page.canGoBack ? undefined : COLORS.gray11}
          onPress={() => view.current?.goBack()}
        />
        <HeaderIcon
          icon={ArrowRight}
          label="Next page"
          color={page.canGoForward ? undefined : COLORS.gray11}
          onPress={() => view.current?.goForward()}
        />
        <HeaderIcon icon={ExternalLink} label="Open outside the app" onPress={openOutside} />
        <HeaderIcon icon={Link} label="Create link" onPress={convert} />
      </View>
      {isShown && <ConvertResult address={address} />}
      <LoadingToast modal visible={isShown && isConverting} onBack={close} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: pt(16),
    height: pt(88),
    paddingHorizontal: pt(32),
  },
  shop: { flex: 1 },
  controls: { height: pt(100) },
})
