import { useCallback, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { reactAllDataNotCategory, setChoicesAside } from '@/actions/product/filterIndex'
import { searchProduct } from '@/actions/product/product'
import { addSearchProductHistory, searchProductHistory } from '@/actions/product/searchHistory'
import { stopSearchingStore } from '@/actions/store/search'
import { RecentSearches } from '@/components/products/RecentSearches'
import { useVisit } from '@/components/screens/useVisit'
import { COLORS } from '@/core/look/styles'
import { screenAt } from '@/pages/store/screenAt'
import { setSearchFocus } from '@/store/home'
import { resetSearchResultWithSearchParams, setSearchParams, setSearchProductListQuery } from '@/store/kelpaStore'
import { type AppDispatch, type RootState, useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import type { ScreenProps } from '@/types/routes'
import { SavedSearchBar } from './SavedSearchBar'

/** Where a search of the store begins: with a new keyword, or with one of the last. */
export function SearchHistory({ navigation }: ScreenProps<'KelpaStoreSearchHistory'>) {
  const dispatch = useAppDispatch()
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))

  useVisit(
    useCallback(() => {
      const isFromStore = screenAt(-1, navigation.getState()) === 'Product'
      const bringChoicesBack = isFromStore ? undefined : dispatch(setChoicesAside())
      dispatch(reactAllDataNotCategory())
      dispatch(setSearchProductListQuery(''))
      return () => {
        stopSearchingStore()
        if (screenAt(0, navigation.getState()) === 'Product') dispatch(refreshFeed)
        else bringChoicesBack?.()
      }
    }, [dispatch, navigation]),
  )
  useEffect(() => {
    if (hasAccount) void dispatch(searchProductHistory())
  }, [dispatch, hasAccount])

  const searchAgain = (query: string) => {
    dispatch(beginWith(query))
    navigation.navigate('KelpaStoreProductList')
  }

  return (
    <View style={styles.page}>
      <SavedSearchBar sortByKey="KELPA_STORE_SEARCH_HISTORY_CATEGORY" />
      {hasAccount && <RecentSearches onSearch={searchAgain} />}
    </View>
  )
}

/** The store's feed may stand in another category by now, and its filters are gone. */
const refreshFeed = (dispatch: AppDispatch) => {
  dispatch(reactAllDataNotCategory())
  void dispatch(searchProduct())
}

/** Searches in the category and the order of the store's feed, without other filters. */
const beginWith = (query: string) => (dispatch: AppDispatch, getState: () => RootState) => {
  dispatch(setSearchFocus(false))
  dispatch(resetSearchResultWithSearchParams())
  dispatch(setSearchProductListQuery(query))
  dispatch(reactAllDataNotCategory())
  dispatch(setSearchParams(getState().product.searchParams))
  void dispatch(addSearchProductHistory({ query }))
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.white } })
