import { useEffect, useRef } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { addOneProductToMasnory } from '@/actions/product/addProducts'
import { searchRecomend, stopRecommending } from '@/actions/store/recommend'
import { LayerView } from '@/components/overlays/LayerView'
import { useInFront } from '@/components/screens/useInFront'
import type { ShareHandle } from '@/components/sharing/ShareSheet'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import type { RecommendEntry } from '@/store/kelpaStore'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import type { ScreenProps } from '@/types/routes'
import { BuyBar } from './BuyBar'
import { Gallery } from './Gallery'
import { LinkedProduct } from './LinkedProduct'
import { ProductBar } from './ProductBar'
import { ProductBuyNow } from './ProductBuyNow'
import { ProductInfo } from './ProductInfo'
import { Recommendations } from './Recommendations'
import { reportPress } from './reportPress'
import { ShareProduct } from './ShareProduct'
import { usePurchase } from './usePurchase'

/** One product of the store. The list that opened it has put it into the state, under the route's `key`. */
export function ProductDetail({ navigation, route }: ScreenProps<'ProductDetail'>) {
  const entry = useAppSelector(state => state.kelpaStore.recommendMap[route.params?.key ?? ''])
  if (entry) return <ProductPage entry={entry} onSignIn={() => navigation.navigate('SignIn')} />
  return <LinkedProduct id={route.params?.key} />
}

function ProductPage({ entry, onSignIn }: { entry: RecommendEntry; onSignIn: () => void }) {
  const { item, from } = entry.productItem
  const key = item.sku.skuProductId
  const dispatch = useAppDispatch()
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))
  const offset = useSharedValue(0)
  const sharing = useRef<ShareHandle>(null)
  const { link, buy, isBrowsing, leaveShop } = usePurchase(item)
  const isInFront = useInFront()
  const hasBrowser = item.inAppBrowser && link && (isInFront || isBrowsing)
  useRecommendations(entry, isInFront)

  function share() {
    const eventData = { product_id: key }
    trackClick(dispatch, { eventName: 'share_product', spmCurr: 'vavorudi.stpd.share_product', eventData })
    if (hasAccount) sharing.current?.show()
    else onSignIn()
  }

  const add = () => {
    dispatch(reportPress('add_shop', key))
    void dispatch(addOneProductToMasnory({ item }))
  }

  return (
    <View style={styles.page}>
      {hasBrowser && (
        <LayerView covered={!isBrowsing}>
          <ProductBuyNow item={item} url={link} isShown={isBrowsing} onClose={leaveShop} />
        </LayerView>
      )}
      <LayerView covered={isBrowsing} hidden={isBrowsing}>
        <View style={styles.page}>
          <Recommendations entry={entry} offset={offset}>
            <Gallery sku={item.sku} />
            <ProductInfo item={item} from={from} />
            {!!entry.recommendData.data?.length && (
              <Text accessibilityRole="header" style={styles.heading}>
                YOU MIGHT ALSO LIKE
              </Text>
            )}
          </Recommendations>
          <BuyBar siteName={item.sku.siteName} onAdd={add} onBuy={buy} />
          <ProductBar offset={offset} onShare={share} />
        </View>
      </LayerView>
      <ShareProduct ref={sharing} product={item} />
    </View>
  )
}

/** They are on their way when the page opens. A change of the account may cut them off, and many later pages take their place. */
function useRecommendations({ productItem, recommendData, hasFailed }: RecommendEntry, isInFront: boolean) {
  const dispatch = useAppDispatch()
  const isAsked = useAppSelector(state => state.kelpaStore.fetchingRecommendProductList)
  const isMissing = isInFront && !recommendData.data && !hasFailed && !isAsked
  const key = productItem.item.sku.skuProductId
  useEffect(() => () => stopRecommending(key), [key])

  // biome-ignore lint/correctness/useExhaustiveDependencies: hearts change the product, not what goes with it
  useEffect(() => {
    if (isMissing) void dispatch(searchRecomend({ item: productItem }))
  }, [isMissing, dispatch])
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  heading: {
    ...FONTS.Futura500,
    marginTop: pt(48),
    paddingHorizontal: pt(32),
    paddingBottom: pt(24),
    fontSize: pt(32),
    lineHeight: pt(40),
    color: COLORS.weightBlack,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray6,
  },
})
