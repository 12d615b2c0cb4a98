import { useNavigation } from '@react-navigation/native'
import Store from 'lucide-react-native/icons/store'
import { type ReactNode, useCallback, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { favoritesForRecommendList } from '@/actions/store/favorites'
import { searchRecomend } from '@/actions/store/recommend'
import { IconButton } from '@/components/buttons/IconButton'
import { BackToTop } from '@/components/lists/BackToTop'
import { ListFooter } from '@/components/lists/ListFooter'
import { type MasonryHandle, RecyclerListLottie } from '@/components/lists/RecyclerListLottie'
import { cardHeight, ProductCard } from '@/components/products/ProductCard'
import { useCardTaps } from '@/components/products/useCardTaps'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { Waterfall } from '@/components/waiting/StoreSkeletonScreen'
import { pt } from '@/core/look/pt'
import { COLORS, SIZES } from '@/core/look/styles'
import type { RecommendEntry } from '@/store/kelpaStore'
import { useAppDispatch } from '@/store/rootStore'
import type { Product } from '@/types/product'
import { waysFrom } from './origins'
import { reportPress } from './reportPress'

/** Further down there are ways up. */
const FAR = 1500

interface RecommendationsProps {
  entry: RecommendEntry
  /** Follows how far the page is scrolled. */
  offset: SharedValue<number>
  /** The product itself. */
  children: ReactNode
}

/** What goes with a product, in two columns below it. */
export function Recommendations({ entry, offset, children }: RecommendationsProps) {
  const { productItem, recommendData, hasFailed } = entry
  const list = useRef<MasonryHandle>(null)
  const dispatch = useAppDispatch()
  const [height, setHeight] = useState(SIZES.height)
  /** A covered page has no height; it keeps its place all the same. */
  const measured = (now: number) => now > 0 && setHeight(now)
  const [isFar, setIsFar] = useState(false)
  const taps = useTaps(productItem.item.sku.skuProductId, productItem.from)

  const renderItem = useCallback(
    ({ item, index }: { item: Product; index: number }) => <ProductCard productItem={item} index={index} {...taps} />,
    [taps],
  )

  return (
    <View style={styles.page}>
      <RecyclerListLottie
        ref={list}
        data={recommendData.data}
        keyExtractor={({ sku }) => sku.skuProductId}
        heightOf={rowHeight}
        renderItem={renderItem}
        renderHeader={() => (
          <View style={styles.header} onLayout={({ nativeEvent }) => measured(nativeEvent.layout.height)}>
            {children}
          </View>
        )}
        headerHeight={height}
        renderFooter={() =>
          hasFailed ? (
            <View style={styles.failure}>
              <OfflinePage reload={() => void dispatch(searchRecomend({ item: productItem }))} />
            </View>
          ) : recommendData.data ? (
            <ListFooter style={styles.footer} />
          ) : (
            <Waterfall />
          )
        }
        onScroll={({ nativeEvent: { contentOffset } }) => {
          offset.set(contentOffset.y)
          setIsFar(contentOffset.y > FAR)
        }}
      />
      {isFar && <WaysUp onTop={() => list.current?.scrollTo({ y: 0, animated: true })} />}
    </View>
  )
}

const rowHeight = () => cardHeight()

/** The cards' hearts and places belong to the page; what is added is reported with the page's own product. */
function useTaps(key: string, from: RecommendEntry['productItem']['from']) {
  const dispatch = useAppDispatch()
  const report = useCallback(
    (tap: 'open' | 'heart' | 'add') => {
      if (tap === 'add') dispatch(reportPress('add_shop', key))
    },
    [dispatch, key],
  )
  return useCardTaps({ from: waysFrom(from).next, heart: favoritesForRecommendList, report })
}

/** From a long stack of products back to where it began, and from far down to the top. */
function WaysUp({ onTop }: { onTop: () => void }) {
  const navigation = useNavigation()
  return (
    <>
      <IconButton
        accessibilityLabel="Back to the first screen"
        type="image"
        source={Store}
        style={styles.first}
        iconStyle={styles.firstIcon}
        onPress={() => navigation.dispatch({ type: 'POP_TO_TOP' })}
      />
      <BackToTop onPress={onTop} />
    </>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { backgroundColor: COLORS.white },
  failure: { height: pt(640) },
  footer: { marginVertical: pt(40) },
  first: {
    position: 'absolute',
    right: pt(32),
    bottom: pt(134),
    width: pt(72),
    height: pt(72),
    borderRadius: pt(36),
    borderWidth: 1,
    borderColor: COLORS.gray6,
  },
  firstIcon: { width: pt(36), height: pt(36) },
})
