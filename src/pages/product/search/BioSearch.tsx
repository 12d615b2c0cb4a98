import { useNavigation } from '@react-navigation/native'
import Gift from 'lucide-react-native/icons/gift'
import X from 'lucide-react-native/icons/x'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { reactComponentsAllData } from '@/actions/product/filterIndex'
import {
  deleteAllSearchProductHistory,
  deleteSearchProductHistory,
  searchProductHistory,
} from '@/actions/product/searchHistory'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { IconButton } from '@/components/buttons/IconButton'
import { UnderlineButton } from '@/components/buttons/UnderlineButton'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { QuotedText } from '@/components/waiting/QuotedText'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { resetSearchResult, setSearchProductListQuery } from '@/store/product'
import { type AppDispatch, useAppDispatch, useAppSelector } from '@/store/rootStore'

/** Where a search by keyword begins: in the header's field, or with one of the last searches. */
export function BioSearch() {
  const dispatch = useAppDispatch()
  const searches = useAppSelector(state => state.product.searchProductHistoryList.queries)
  const isLoading = useAppSelector(state => state.product.fetchingSearchProductHistoryList)
  useEffect(() => void dispatch(searchProductHistory()), [dispatch])

  return (
    <View style={styles.page}>
      {!searches && isLoading && <LoadingPage />}
      {searches?.length === 0 && (
        <View style={styles.empty}>
          <QuotedText lines={[['YOUR FAVORITE ITEMS', Gift], '*EAGERLY AWAIT* YOU.']} />
        </View>
      )}
      {!!searches?.length && <SearchHistory searches={searches} />}
    </View>
  )
}

/** A search that has nothing to do with the last one. */
const beginWith = (query: string) => (dispatch: AppDispatch) => {
  void dispatch(reactComponentsAllData())
  dispatch(resetSearchResult())
  dispatch(setSearchProductListQuery(query))
}

function SearchHistory({ searches }: { searches: { query: string; queryId: string }[] }) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()

  function searchFor(query: string) {
    dispatch(beginWith(query))
    navigation.navigate('ProductList')
  }

  function clearAll() {
    trackClick(dispatch, { eventName: 'search_clear_click', spmCurr: 'vavorudi.search.clear_btn' })
    void dispatch(deleteAllSearchProductHistory())
    dispatch(beginWith(''))
  }

  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <View style={styles.top}>
        <Text style={styles.heading}>Recent searches</Text>
        <UnderlineButton title="Clear All" textStyle={styles.clear} onPress={clearAll} />
      </View>
      {searches.map(({ query, queryId }) => (
        <View key={queryId} style={styles.row}>
          <DefaultButton style={styles.search} onPress={() => searchFor(query)}>
            <Text numberOfLines={1} style={styles.query}>
              {query}
            </Text>
          </DefaultButton>
          <IconButton
            accessibilityLabel={`Delete ${query}`}
            type="image"
            source={X}
            color={COLORS.gray14}
            style={styles.delete}
            onPress={() => void dispatch(deleteSearchProductHistory({ queryId }))}
          />
        </View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  empty: { alignItems: 'center', paddingTop: pt(484) },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: pt(96),
    paddingHorizontal: pt(32),
  },
  heading: { ...FONTS.SFProText400, fontSize: pt(28), lineHeight: pt(36), color: COLORS.gray14 },
  clear: { fontSize: pt(26), lineHeight: pt(34), color: COLORS.weightBlack },
  row: { flexDirection: 'row', alignItems: 'center', height: pt(88), paddingHorizontal: pt(32) },
  search: { flex: 1, height: '100%', justifyContent: 'center' },
  query: { ...FONTS.SFProText400, fontSize: pt(28), lineHeight: pt(36), color: COLORS.weightBlack },
  delete: { width: pt(36), height: pt(36), backgroundColor: 'transparent' },
})
