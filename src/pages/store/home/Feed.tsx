/*
 * Joins the product list, its paging flags and the floors into one ProductGrid. The floors and the
 * feed's heading form the grid's header, whose computed height is also the basis for working out
 * which products are in view. As the list moves, onSeen turns offsets into floors and product
 * indexes and leaves the reporting to useExposures.
 */
import { type ComponentProps, useCallback, useMemo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { searchProductLoadMore } from '@/actions/product/product'
import { favoritesForSearchList } from '@/actions/store/favorites'
import { reloadStore } from '@/actions/store/reloadStore'
import { cardHeight } from '@/components/products/ProductCard'
import { ProductGrid } from '@/components/products/ProductGrid'
import { useCardTaps } from '@/components/products/useCardTaps'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import type { NumberedFloor } from '@/store/kelpaStore'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Product } from '@/types/product'
import { Floors } from './Floors'
import { floorHeight, floorsAbove, HEADING_HEIGHT } from './floorLayout'
import { floorSeen, productClick, productSeen } from './homeEvents'
import { useExposures } from './useExposures'

/**
 * One shared array keeps the selector's result the same between renders; a new one each time would
 * look like a change and rebuild headerHeight and onSeen.
 */
const NO_FLOORS: NumberedFloor[] = []

interface FeedProps extends Pick<ComponentProps<typeof ProductGrid>, 'onRest' | 'roomBelow'> {
  hasFloors: boolean
}

/** The store's products without end; those of all categories lie under the floors. */
export function Feed({ hasFloors, ...movement }: FeedProps) {
  const dispatch = useAppDispatch()
  const data = useAppSelector(state => state.product.productList.data) ?? []
  const refreshing = useAppSelector(state => state.product.fetchingProductList)
  const fetchingLoadMore = useAppSelector(state => state.product.fetchingProductListLoadMore)
  const hasMore = useAppSelector(state => state.product.productListHasMore)
  const floors = useAppSelector(state => (hasFloors && state.kelpaStore.floorList.data) || NO_FLOORS)
  const title = useAppSelector(state => state.kelpaStore.waterfullRule.title)

  // No floor is passed on, so productClick files the tap under the feed.
  const report = useCallback(
    (tap: 'open' | 'heart' | 'add', product: Product, index: number) =>
      trackClick(dispatch, productClick(tap, product, index)),
    [dispatch],
  )
  const taps = useCardTaps({ from: 'KELPA_STORE', heart: favoritesForSearchList, report })

  // This sum must match what the header draws, or the rows in onSeen shift. The heading counts
  // once: floors of 300 and 200 give 500 plus HEADING_HEIGHT. Without floors there is no heading
  // either, hence 0.
  const headerHeight = useMemo(
    () => (floors.length ? floors.reduce((sum, floor) => sum + floorHeight(floor), HEADING_HEIGHT) : 0),
    [floors],
  )
  const reportSeen = useExposures()
  const onSeen = useCallback(
    (offset: number, height: number) => {
      // Counts the rows that begin before y; the clamp gives 0 while y is still within the header.
      const rowAt = (y: number) => Math.max(0, Math.ceil((y - headerHeight) / cardHeight()))
      // Two products stand in a row. With a header of 1000, cards of 300, an offset of 1700 and a
      // window of 800, rowAt gives 3 and 5, so first is 4 and end is 10: the row cut by the upper
      // edge counts too.
      const [first, end] = [2 * Math.max(0, rowAt(offset) - 1), 2 * rowAt(offset + height)]
      const above = floorsAbove(floors, offset + height)
      // The key stands for what is in view, so small movements over the same products replace one
      // entry instead of adding more. The events are built only when useExposures calls the
      // function.
      reportSeen(`${above.length} ${data[first]?.sku.skuProductId} ${end}`, () => [
        ...above.map(floorSeen),
        ...data.slice(first, end).map((product, place) => productSeen(product, first + place)),
      ])
    },
    [floors, data, headerHeight, reportSeen],
  )

  return (
    <ProductGrid
      {...movement}
      data={data}
      taps={taps}
      header={
        floors.length > 0 && (
          <>
            <Floors floors={floors} />
            <View style={styles.heading}>
              <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
                {title || 'Explore Your Interests'}
              </Text>
            </View>
          </>
        )
      }
      headerHeight={headerHeight}
      refreshing={refreshing}
      onRefresh={() => dispatch(reloadStore())}
      onEndReached={() => void dispatch(searchProductLoadMore())}
      hasMore={hasMore}
      fetchingLoadMore={fetchingLoadMore}
      onSeen={onSeen}
    />
  )
}

/**
 * The heading's height is fixed because headerHeight counts on it.
 */
const styles = StyleSheet.create({
  heading: {
    height: HEADING_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: pt(32),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.gray6,
  },
  title: { ...FONTS.Futura500, fontSize: pt(36), color: COLORS.weightBlack },
})
