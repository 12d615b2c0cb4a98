import X from 'lucide-react-native/icons/x'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { deleteAllSearchProductHistory, deleteSearchProductHistory } from '@/actions/product/searchHistory'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { IconButton } from '@/components/buttons/IconButton'
import { UnderlineButton } from '@/components/buttons/UnderlineButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'

interface RecentSearchesProps {
  onSearch: (query: string) => void
  /** After all were deleted. */
  onClear?: () => void
}

/** What the account has searched for lately, if anything. */
export function RecentSearches({ onSearch, onClear }: RecentSearchesProps) {
  const dispatch = useAppDispatch()
  const searches = useAppSelector(state => state.product.searchProductHistoryList.queries)
  if (!searches?.length) return null

  const clearAll = () => {
    void dispatch(deleteAllSearchProductHistory())
    onClear?.()
  }

  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <View style={styles.top}>
        <Text style={styles.heading}>Recent searches</Text>
        <UnderlineButton title="Clear All" textStyle={styles.clear} onPress={clearAll} />
      </View>
      {searches.map(({ query, queryId }) => (
        <View key={queryId} style={styles.row}>
          <DefaultButton style={styles.search} onPress={() => onSearch(query)}>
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
