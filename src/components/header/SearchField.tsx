import { StyleSheet } from 'react-native'
import { SearchBar } from '@/components/fields/SearchBar'
import { pt } from '@/core/look/pt'
import { FONTS } from '@/core/look/styles'

/** The search field as a header holds it. */
export function SearchField() {
  return <SearchBar style={styles.field} searchInputStyle={FONTS.SFProText400} fontSize={pt(28)} />
}

const styles = StyleSheet.create({
  field: { flexShrink: 1, marginLeft: 0, borderRadius: pt(4) },
})
