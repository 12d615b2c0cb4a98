import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

/** Heads a section, between two lines. */
export const Title = ({ title }: { title: string }) => (
  <View style={styles.row}>
    <View style={styles.line} />
    <Text accessibilityRole="header" style={styles.text}>
      {title}
    </Text>
    <View style={styles.line} />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: pt(20), marginTop: pt(48), paddingHorizontal: pt(32) },
  line: { flex: 1, height: pt(2), backgroundColor: COLORS.gray6 },
  text: { ...FONTS.SFProText600, fontSize: pt(32), lineHeight: pt(40), color: COLORS.weightBlack },
})
