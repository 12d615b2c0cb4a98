import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { LoadingDots } from '@/components/waiting/LoadingDots'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

interface ListFooterProps {
  fetchingLoadMore?: boolean
  /** Further pages exist. */
  hasMore?: boolean
  /** Shows nothing between two pages. */
  noFooter?: boolean
  style?: StyleProp<ViewStyle>
}

/** The end of a paged list: dots while more is to come, "NO MORE" after the last page. */
export function ListFooter({ fetchingLoadMore, hasMore, noFooter, style }: ListFooterProps) {
  if (!fetchingLoadMore && !hasMore) return <NoMore style={style} />
  if (!fetchingLoadMore && noFooter) return null
  return (
    <View style={[styles.row, style]}>
      <LoadingDots style={styles.dots} />
    </View>
  )
}

function NoMore({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.row, style]}>
      <View style={styles.line} />
      <Text style={styles.text}>NO MORE</Text>
      <View style={styles.line} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: pt(36),
    backgroundColor: COLORS.white,
  },
  dots: { width: pt(80), height: pt(36) },
  line: { width: pt(110), height: pt(1), backgroundColor: COLORS.gray6 },
  text: {
    ...FONTS.SFProText400,
    fontSize: pt(24),
    lineHeight: pt(32),
    color: COLORS.gray14,
    marginHorizontal: pt(28),
  },
})
