import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { BackToTop } from '@/components/lists/BackToTop'
import { KelpaRefreshControl } from '@/components/lists/KelpaRefreshControl'
import { ListFooter } from '@/components/lists/ListFooter'
import { type MasonryHandle, RecyclerListLottie } from '@/components/lists/RecyclerListLottie'
import { pt } from '@/core/look/pt'
import { SIZES } from '@/core/look/styles'
import type { Product } from '@/types/product'
import { type CardTaps, cardHeight, ProductCard } from './ProductCard'

const ROW_HEIGHT = cardHeight()
/** Further down there is a button that leads back to the top. */
const FAR = 1500

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

interface ProductGridProps {
  data: readonly Product[]
  /** Must stay the same record. */
  taps: CardTaps
  isInMySaved?: boolean
  header?: ReactNode
  headerHeight?: number
  /** For lists that may hold a product twice. */
  keyExtractor?: (product: Product, index: number) => string
  refreshing: boolean
  onRefresh: () => void
  onEndReached: () => void
  hasMore: boolean
  fetchingLoadMore: boolean
  /** Gets how far the list has scrolled, and the height of its window. */
  onSeen?: (offset: number, height: number) => void
  /** Gets where the list has come to rest, or was let go. */
  onRest?: (offset: number) => void
  /** Room below the end, for a list that moves up. */
  roomBelow?: number
}

/** Products of the store in two columns. */
export function ProductGrid({
  data,
  taps,
  isInMySaved,
  header,
  headerHeight,
  keyExtractor = productId,
  refreshing,
  onRefresh,
  onSeen,
  onRest,
  roomBelow,
  ...paging
}: ProductGridProps) {
  const list = useRef<MasonryHandle>(null)
  const [isFar, setIsFar] = useState(false)
  /** Nothing is seen before the list knows its height. */
  const place = useRef({ offset: 0, height: 0 })
  const look = useCallback(() => {
    const { offset, height } = place.current
    if (data.length && height) onSeen?.(offset, height)
  }, [data, onSeen])
  // Rows that come later are seen without any scrolling.
  useEffect(look, [look])

  function scrolled({ nativeEvent }: ScrollEvent) {
    place.current = { offset: nativeEvent.contentOffset.y, height: nativeEvent.layoutMeasurement.height }
    setIsFar(place.current.offset > FAR)
    look()
  }

  const rested = onRest && (({ nativeEvent }: ScrollEvent) => onRest(nativeEvent.contentOffset.y))

  const renderItem = useCallback(
    ({ item, index }: { item: Product; index: number }) => (
      <ProductCard productItem={item} index={index} isInMySaved={isInMySaved} {...taps} />
    ),
    [taps, isInMySaved],
  )

  return (
    <View
      style={styles.list}
      onLayout={({ nativeEvent }) => {
        place.current.height = nativeEvent.layout.height
        look()
      }}
    >
      <RecyclerListLottie
        ref={list}
        data={data}
        keyExtractor={keyExtractor}
        heightOf={rowHeight}
        renderItem={renderItem}
        renderHeader={() => header}
        headerHeight={headerHeight}
        renderFooter={() => (
          <ListFooter hasMore={paging.hasMore} fetchingLoadMore={paging.fetchingLoadMore} style={styles.footer} />
        )}
        {...paging}
        loading={refreshing}
        onEndReachedThreshold={SIZES.height}
        onScroll={scrolled}
        scrollViewProps={{
          refreshControl: <KelpaRefreshControl isRefreshing={refreshing} onRefresh={onRefresh} />,
          onScrollEndDrag: rested,
          onMomentumScrollEnd: rested,
          contentContainerStyle: { paddingBottom: roomBelow },
        }}
      />
      {isFar && <BackToTop roomBelow={roomBelow} onPress={() => list.current?.scrollTo({ y: 0, animated: true })} />}
    </View>
  )
}

const rowHeight = () => ROW_HEIGHT
const productId = ({ sku }: Product) => sku.skuProductId

const styles = StyleSheet.create({
  list: { flex: 1 },
  footer: { marginVertical: pt(42) },
})
