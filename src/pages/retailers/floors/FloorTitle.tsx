import { StyleSheet, Text } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

export const FloorTitle = ({ title }: { title: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {title}
  </Text>
)

const styles = StyleSheet.create({
  title: {
    ...FONTS.SFProText500,
    marginTop: pt(56),
    marginBottom: pt(24),
    marginHorizontal: pt(32),
    fontSize: pt(36),
    lineHeight: pt(44),
    color: COLORS.weightBlack,
  },
})
