import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

const LAVENDER = ['#EAE7FF', '#EAE7FF00'] as const

export const TitleStrip = ({ title, style }: { title: string; style?: StyleProp<ViewStyle> }) => (
  <LinearGradient colors={LAVENDER} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={[styles.strip, style]}>
    <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
      {title}
    </Text>
  </LinearGradient>
)

const styles = StyleSheet.create({
  strip: { height: pt(64), justifyContent: 'center' },
  title: {
    ...FONTS.SFProText600,
    fontSize: pt(28),
    lineHeight: pt(36),
    letterSpacing: pt(-0.8),
    color: COLORS.weightBlack,
  },
})
