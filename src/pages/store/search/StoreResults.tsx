import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { favoritesForSearchResultList } from '@/actions/store/favorites'
import { searchProduct, searchProductLoadMore } from '@/actions/store/search'
import { FoundProducts } from '@/components/products/FoundProducts'
import { useCardTaps } from '@/components/products/useCardTaps'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { COLORS } from '@/core/look/styles'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { SavedSearchBar } from './SavedSearchBar'

/** What a search in the store has found. */
export function StoreResults() {
  const dispatch = useAppDispatch()
  useEffect(() => void dispatch(searchProduct()), [dispatch])

  return (
    <View style={styles.page}>
      <SavedSearchBar sortByKey="KELPA_STORE_SEARCH_RESULT_CATEGORY" />
      <Results />
    </View>
  )
}

function Results() {
  const dispatch = useAppDispatch()
  const {
    productList: { data = [] },
    productListDone: isDone,
    productListError: hasFailed,
    productListHasMore: hasMore,
    fetchingProductList: isLoading,
    fetchingProductListLoadMore: isLoadingMore,
    fetchingForFilterOrSortBy: isChanging,
  } = useAppSelector(state => state.kelpaStore)
  const taps = useCardTaps({ from: 'KLEPA_STORE_SEARCH', heart: favoritesForSearchResultList })
  const reload = () => void dispatch(searchProduct())

  if (hasFailed && !isLoading) return <OfflinePage reload={reload} />
  if (hasFailed || !isDone) return <LoadingPage />
  return (
    <FoundProducts
      list="KelpaStoreProductList"
      isChanging={isChanging}
      emtyAddredss="Search"
      data={data}
      taps={taps}
      refreshing={isLoading}
      onRefresh={reload}
      onEndReached={() => void dispatch(searchProductLoadMore())}
      hasMore={hasMore}
      fetchingLoadMore={isLoadingMore}
    />
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.white } })
