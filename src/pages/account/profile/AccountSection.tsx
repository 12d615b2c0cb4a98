import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

/** A titled group of My Account. */
export function AccountSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <View style={styles.group}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  title: {
    ...FONTS.SFProText700,
    marginBottom: pt(24),
    fontSize: pt(36),
    lineHeight: pt(44),
    color: COLORS.weightBlack,
  },
  // shows between the rows as a line
  group: { gap: 1, backgroundColor: COLORS.gray5 },
})
