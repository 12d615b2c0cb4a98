import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { getLostCategories } from '@/actions/store/arrangement'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { SearchBar } from '@/components/fields/SearchBar'
import { Vector } from '@/components/pictures/Vector'
import { SortBy } from '@/components/products/SortBy'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { searchedCategory } from '@/store/storeCategory'

interface SavedSearchBarProps {
  sortByKey: 'KELPA_STORE_SEARCH_HISTORY_CATEGORY' | 'KELPA_STORE_SEARCH_RESULT_CATEGORY'
}

/** The store's search field, behind the category that it searches in. */
export function SavedSearchBar({ sortByKey }: SavedSearchBarProps) {
  const dispatch = useAppDispatch()
  const category = useAppSelector(searchedCategory)?.name
  const [isChoosing, setIsChoosing] = useState(false)
  useEffect(() => dispatch(getLostCategories), [dispatch])

  return (
    <View style={styles.bar}>
      <DefaultButton style={styles.category} onPress={() => setIsChoosing(true)}>
        <Text numberOfLines={1} style={styles.name}>
          {category || 'All'}
        </Text>
        <Vector icon={ChevronDown} size={pt(28)} color={COLORS.weightBlack} />
      </DefaultButton>
      <View style={styles.rule} />
      <SearchBar
        changeIcon="saved"
        placeholder={category ? `Search In ${category}` : 'Search'}
        fontSize={pt(28)}
        style={styles.field}
      />
      <SortBy sortByKey={sortByKey} active={isChoosing} onClose={() => setIsChoosing(false)} />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: pt(72),
    marginHorizontal: pt(32),
    marginVertical: pt(16),
    backgroundColor: COLORS.gary2,
  },
  category: { flexDirection: 'row', alignItems: 'center', gap: pt(8), height: '100%', paddingHorizontal: pt(20) },
  name: { ...FONTS.SFProText500, maxWidth: pt(180), fontSize: pt(28), color: COLORS.weightBlack },
  rule: { width: 1, height: pt(32), backgroundColor: COLORS.gray11 },
  field: { flex: 1, width: undefined, marginLeft: 0 },
})
