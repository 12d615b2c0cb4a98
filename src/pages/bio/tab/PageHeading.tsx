import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { timeText } from '@/utils/dateText'

/** Over a page's cover: what it is, and when it was changed last. */
export const PageHeading = ({ label, updatedTime }: { label: string; updatedTime?: string }) => (
  <View style={styles.heading}>
    <Text style={styles.label}>{label.toUpperCase()}</Text>
    <Text style={styles.time}>{timeText(updatedTime || Date.now())}</Text>
  </View>
)

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'baseline',
    paddingBottom: pt(10),
    borderBottomWidth: pt(2),
    borderBottomColor: COLORS.black2,
  },
  label: { ...FONTS.SFProText600, fontSize: pt(28), color: COLORS.weightBlack },
  time: { ...FONTS.SFProText300, fontSize: pt(22), color: COLORS.gray14, marginLeft: pt(16) },
})
