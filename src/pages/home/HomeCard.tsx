import ChevronRight from 'lucide-react-native/icons/chevron-right'
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

/** The white box that Home's cards share. */
export const cardBox = {
  width: pt(686),
  alignSelf: 'center',
  borderRadius: pt(12),
  backgroundColor: COLORS.white,
  boxShadow: '0 2px 14px rgba(30, 31, 32, 0.08)',
} as const

interface CardTitleProps {
  text: string
  /** Beside the title on a grey ground. */
  tag?: string
  hasArrow?: boolean
  /** In place of the arrow. */
  children?: ReactNode
}

export function CardTitle({ text, tag, hasArrow, children }: CardTitleProps) {
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" style={styles.title}>
        {text}
      </Text>
      {tag && <Text style={styles.tag}>{tag}</Text>}
      <View style={styles.end}>
        {hasArrow ? <Vector icon={ChevronRight} size={pt(40)} color={COLORS.black2} /> : children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: pt(686),
    alignSelf: 'center',
    paddingTop: pt(48),
    paddingBottom: pt(20),
  },
  title: { ...FONTS.SFProText600, fontSize: pt(34), lineHeight: pt(44), color: COLORS.black2 },
  tag: {
    ...FONTS.SFProText400,
    marginLeft: pt(16),
    paddingHorizontal: pt(12),
    paddingVertical: pt(4),
    borderRadius: pt(6),
    fontSize: pt(20),
    lineHeight: pt(28),
    color: COLORS.gray14,
    backgroundColor: COLORS.gray13,
  },
  end: { flex: 1, alignItems: 'flex-end' },
})
