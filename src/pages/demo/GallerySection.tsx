import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

export function GallerySection({ title, children }: { title?: string; children?: ReactNode }) {
  return (
    <View style={styles.section}>
      {title && (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      )}
      <View style={styles.pieces}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: pt(24) },
  title: { ...FONTS.SFProText600, fontSize: pt(32), color: COLORS.black2 },
  pieces: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: pt(24) },
})
