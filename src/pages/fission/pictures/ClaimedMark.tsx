import BadgeCheck from 'lucide-react-native/icons/badge-check'
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

const INK = '#0E6B36'

/** Stands where "Claim" was. */
export const ClaimedMark = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.box, style]}>
    <Vector icon={BadgeCheck} size={pt(28)} color={INK} />
    <Text style={styles.text}>Claimed</Text>
  </View>
)

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: pt(6),
    borderRadius: pt(8),
    backgroundColor: COLORS.gray13,
  },
  text: { ...FONTS.SFProText500, fontSize: pt(20), lineHeight: pt(28), color: INK },
})
