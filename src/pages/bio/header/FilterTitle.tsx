import { StyleSheet } from 'react-native'
import { HeaderTitle } from '@/components/header/HeaderTitle'
import { FONTS } from '@/core/look/styles'

export function FilterTitle() {
  return <HeaderTitle text="FILTER" style={styles.title} />
}

const styles = StyleSheet.create({
  title: { ...FONTS.SFProText600, textAlign: 'left' },
})
