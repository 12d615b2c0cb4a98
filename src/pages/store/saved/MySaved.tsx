/*
 * Loads the saved products for the length of a visit and shows them with their own filters and
 * paging. The visit sets the current filter choices aside first, and on leaving either restarts
 * the store's feed or puts those choices back. Content reads only the saved list's state, and its
 * heart removes a product from that list.
 */
import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { reactComponentsAllData, setChoicesAside } from '@/actions/product/filterIndex'
import { searchProduct } from '@/actions/product/product'
import { deleteFavoritesForMySavedList } from '@/actions/store/favorites'
import { searchMySaved, searchMySavedLoadMore } from '@/actions/store/search'
import { FoundProducts } from '@/components/products/FoundProducts'
import { useCardTaps } from '@/components/products/useCardTaps'
import { useVisit } from '@/components/screens/useVisit'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { COLORS } from '@/core/look/styles'
import { screenAt } from '@/pages/store/screenAt'
import { resetKelpaStoreMySavedList } from '@/store/kelpaStore'
import { setFetchingForFilterOrSortBy } from '@/store/product'
import { type AppDispatch, useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { ScreenProps } from '@/types/routes'
import { isFiltered } from '@/utils/isFiltered'
import { SavedEmpty } from './SavedEmpty'

/** The products that the creator has saved. */
export function MySaved({ navigation }: ScreenProps<'MySaved'>) {
  const dispatch = useAppDispatch()
  useVisit(
    useCallback(() => {
      // The choices go aside before the load starts, and the returned function is kept for the way
      // out.
      const bringChoicesBack = dispatch(setChoicesAside())
      dispatch(load)
      return () => {
        dispatch(resetKelpaStoreMySavedList())
        // One or the other: restoreFeed clears the choices and searches again, so bringing the old
        // ones back as well would contradict it.
        if (screenAt(0, navigation.getState()) === 'Product') dispatch(restoreFeed)
        else bringChoicesBack()
      }
    }, [dispatch, navigation]),
  )

  return (
    <View style={styles.page}>
      <Content />
    </View>
  )
}

/**
 * Also serves the offline page's reload. The reset comes first, so the search starts from a
 * cleared list.
 */
const load = (dispatch: AppDispatch) => {
  dispatch(resetKelpaStoreMySavedList())
  void dispatch(searchMySaved())
}

/** The store's feed begins anew without filters, in its own order. */
const restoreFeed = (dispatch: AppDispatch) => {
  // Set before the search so that KelpaStore already counts as changing and shows its skeleton in
  // place of the old products.
  dispatch(setFetchingForFilterOrSortBy(true))
  dispatch(reactComponentsAllData())
  void dispatch(searchProduct())
}

function Content() {
  const dispatch = useAppDispatch()
  const {
    kelpaStoreMySavedList: { data = [] },
    kelpaStoreMySavedListDone: isDone,
    kelpaStoreMySavedListError: hasFailed,
    kelpaStoreMySavedListHasMore: hasMore,
    fetchingKelpaStoreMySavedList: isLoading,
    fetchingKelpaStoreMySavedListLoadMore: isLoadingMore,
    fetchingForFilterOrSortBy: isChanging,
    kelpaStoreMySavedListSearchParams: searchParams,
  } = useAppSelector(state => state.kelpaStore)
  const taps = useCardTaps({ from: 'MY_SAVED', heart: deleteFavoritesForMySavedList })

  // Checked before isDone, or a load that failed without finishing would show the loading page for
  // good.
  if (hasFailed) return <OfflinePage reload={() => dispatch(load)} />
  if (!isDone) return <LoadingPage />
  // The list can be empty while a further page is on its way; that is waiting, not an empty
  // collection.
  const isComing = !data.length && isLoadingMore
  // With no products and no filter, this shows the loading page while more is coming and
  // SavedEmpty otherwise. With a filter set, an empty result goes on to FoundProducts, since other
  // saved products may exist.
  if (!data.length && !isChanging && !isFiltered(searchParams)) return isComing ? <LoadingPage /> : <SavedEmpty />
  return (
    <FoundProducts
      list="MySaved"
      isChanging={isChanging || isComing}
      emtyAddredss="Saved"
      isInMySaved
      data={data}
      taps={taps}
      refreshing={isLoading}
      onRefresh={() => void dispatch(searchMySaved())}
      onEndReached={() => void dispatch(searchMySavedLoadMore())}
      hasMore={hasMore}
      fetchingLoadMore={isLoadingMore}
    />
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.white } })
