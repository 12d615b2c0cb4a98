/*
 * Loads the store whenever the tab gains focus and picks what to show: a skeleton, the offline
 * page, an empty result or the feed. Content derives all of this from flags in the Redux store.
 * The same flags decide whether the filter bar is drawn and, through useYieldingBar, how bar and
 * list move together.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { loadStore } from '@/actions/product/loadStore'
import { reloadStore } from '@/actions/store/reloadStore'
import { FilterAndSortByBar } from '@/components/products/FilterAndSortByBar'
import { SearchEmpty } from '@/components/products/SearchEmpty'
import { fetchSoon } from '@/components/screens/useLoaded'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { StoreSkeletonScreen } from '@/components/waiting/StoreSkeletonScreen'
import { COLORS } from '@/core/look/styles'
import { loadProductDetail } from '@/pages/store/detail/loadProductDetail'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isFiltered } from '@/utils/isFiltered'
import { CategoryBar } from './CategoryBar'
import { Feed } from './Feed'
import { useYieldingBar } from './useYieldingBar'

// Runs once, when this module is first evaluated. The ProductDetail route uses the same loader.
fetchSoon(loadProductDetail)

/** The Product tab: a shop in its own right. */
export function KelpaStore() {
  const dispatch = useAppDispatch()
  // Without useCallback the effect would be new at each render and run again while the tab stays
  // in focus.
  useFocusEffect(useCallback(() => dispatch(loadStore()), [dispatch]))

  return (
    <View style={styles.page}>
      <Content />
    </View>
  )
}

function Content() {
  const dispatch = useAppDispatch()
  const isUnfiltered = useAppSelector(state => !isFiltered(state.product.searchParams))
  const hasFloors = useAppSelector(state => state.kelpaStore.hasFloor)
  // Only first loads count for categories and floors: once their done flags are set, fetching them
  // again does not bring the skeleton back. The product list also waits before its fetch has
  // begun, until it is done or has failed.
  const isWaiting = useAppSelector(
    ({ kelpaStore, product }) =>
      (kelpaStore.fetchingKelpaStoreCategoryList && !kelpaStore.kelpaStoreCategoryListDone) ||
      (kelpaStore.fetchingFloorList && !kelpaStore.floorListDone) ||
      (!product.productListDone && (product.fetchingProductList || !product.productListError)),
  )
  const isEmpty = useAppSelector(state => !state.product.productList.data?.length)
  const hasFailed = useAppSelector(state => state.product.productListError)
  const isLoading = useAppSelector(state => state.product.fetchingProductList)
  const isOtherList = useAppSelector(state => state.product.fetchingForFilterOrSortBy)
  // Trying again after a failure counts as a change, so the skeleton takes the place of the
  // offline page.
  const isChanging = isOtherList || (isEmpty && hasFailed && isLoading)
  const isFloorsLayout = isUnfiltered && hasFloors
  const { bar, list, feed } = useYieldingBar({ isOver: !isFloorsLayout, isChanging })

  // This comes first because a list not yet loaded is empty too, and would pass for a search
  // without results.
  if (isWaiting) return <StoreSkeletonScreen type />
  // A failure with products still at hand keeps them on screen.
  if (isEmpty && hasFailed && !isChanging) {
    return <OfflinePage reload={() => dispatch(reloadStore())} />
  }
  // Under the floors layout the filter bar appears only when the list is settled and empty; with
  // 20 products, or during a change, it is left out. Without that layout it is drawn in each case.
  return (
    <>
      <CategoryBar />
      {!(isFloorsLayout && (isChanging || !isEmpty)) && (
        <Animated.View style={bar}>
          <FilterAndSortByBar list="Product" />
        </Animated.View>
      )}
      {isChanging ? (
        <StoreSkeletonScreen type={isUnfiltered} isUnderBars />
      ) : isEmpty ? (
        <SearchEmpty emtyAddredss="Products" />
      ) : (
        <Animated.View style={[styles.feed, list]}>
          <Feed hasFloors={isFloorsLayout} {...feed} />
        </Animated.View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  feed: { flex: 1 },
})
