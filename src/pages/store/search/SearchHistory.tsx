import { getFocusedRouteNameFromRoute, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { reactAllDataNotCategory } from '@/actions/product/filterIndex'
import { searchProduct } from '@/actions/product/product'
import { addSearchProductHistory, searchProductHistory } from '@/actions/product/searchHistory'
import { stopSearchingStore } from '@/actions/store/search'
import { RecentSearches } from '@/components/products/RecentSearches'
import { COLORS } from '@/core/look/styles'
import { setSearchFocus } from '@/store/home'
import {
  resetSearchResult,
  resetSearchResultWithSearchParams,
  setSearchParams,
  setSearchProductListQuery,
} from '@/store/kelpaStore'
import { INITIAL_SEARCH_PARAMS } from '@/store/product'
import { type AppDispatch, type RootState, useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import { SavedSearchBar } from './SavedSearchBar'

/** Where a search of the store begins: with a new keyword, or with one of the last. */
export function SearchHistory() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))

  // Not when somebody signs in: the results above may be of a keyword.
  useEffect(() => void dispatch(setSearchProductListQuery('')), [dispatch])
  useEffect(() => {
    if (hasAccount) void dispatch(searchProductHistory())
  }, [dispatch, hasAccount])

  useEffect(
    () => () => {
      stopSearchingStore()
      const { routes = [], index = 0 } = navigation.getState() ?? {}
      const front = routes[index]
      if (front && getFocusedRouteNameFromRoute(front) === 'Product') dispatch(refreshFeed)
    },
    [dispatch, navigation],
  )

  const searchAgain = (query: string) => {
    dispatch(beginWith(query))
    navigation.navigate('KelpaStoreProductList')
  }

  return (
    <View style={styles.page}>
      <SavedSearchBar sortByKey="KELPA_STORE_SEARCH_HISTORY_CATEGORY" />
      {hasAccount && <RecentSearches onSearch={searchAgain} onClear={() => dispatch(resetSearchResult())} />}
    </View>
  )
}

/** The store's feed may stand in another category by now, and its filters are gone. */
const refreshFeed = (dispatch: AppDispatch) => {
  dispatch(reactAllDataNotCategory())
  void dispatch(searchProduct())
}

/** Searches in the category and the order of the store's feed, without its other filters. */
const beginWith = (query: string) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { categoryIds, sort, postId } = getState().product.searchParams
  dispatch(setSearchFocus(false))
  dispatch(resetSearchResultWithSearchParams())
  dispatch(setSearchProductListQuery(query))
  dispatch(setSearchParams({ ...INITIAL_SEARCH_PARAMS, categoryIds, sort, postId }))
  void dispatch(addSearchProductHistory({ query }))
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.white } })
