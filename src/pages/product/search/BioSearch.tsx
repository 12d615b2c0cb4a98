import { useNavigation } from '@react-navigation/native'
import Gift from 'lucide-react-native/icons/gift'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { beginProductSearch } from '@/actions/product/beginProductSearch'
import { searchProductHistory } from '@/actions/product/searchHistory'
import { RecentSearches } from '@/components/products/RecentSearches'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { QuotedText } from '@/components/waiting/QuotedText'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'

/** Where a search by keyword begins: in the header's field, or with one of the last searches. */
export function BioSearch() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const count = useAppSelector(state => state.product.searchProductHistoryList.queries?.length)
  const isLoading = useAppSelector(state => state.product.fetchingSearchProductHistoryList)
  useEffect(() => void dispatch(searchProductHistory()), [dispatch])

  function searchFor(query: string) {
    dispatch(beginProductSearch(query))
    navigation.navigate('ProductList')
  }

  function startAfresh() {
    trackClick(dispatch, { eventName: 'search_clear_click', spmCurr: 'vavorudi.search.clear_btn' })
    dispatch(beginProductSearch())
  }

  return (
    <View style={styles.page}>
      {count === undefined && isLoading && <LoadingPage />}
      {count === 0 && (
        <View style={styles.empty}>
          <QuotedText lines={[['YOUR FAVORITE ITEMS', Gift], '*EAGERLY AWAIT* YOU.']} />
        </View>
      )}
      <RecentSearches onSearch={searchFor} onClear={startAfresh} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  empty: { alignItems: 'center', paddingTop: pt(484) },
})
