import ChevronRight from 'lucide-react-native/icons/chevron-right'
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark'
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { IconButton } from '@/components/buttons/IconButton'
import { Flex } from '@/components/Flex'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { Cents } from '@/types/common'
import { formatAmount } from '@/utils/money'

interface Ways {
  /** Where it leads. */
  onPress?: () => void
  /** Explains it. */
  onHelp?: () => void
}

interface FigureBlockProps extends Ways {
  title: string
  children: ReactNode
}

/** Figures under a title of their own. */
export function FigureBlock({ title, onPress, onHelp, children }: FigureBlockProps) {
  return (
    <View style={styles.block}>
      <Row onPress={onPress} onHelp={onHelp} about={title}>
        <Text accessibilityRole="header" style={styles.title}>
          {title.toUpperCase()}
        </Text>
      </Row>
      {children}
    </View>
  )
}

interface FigureRowProps extends Ways {
  label: string
  amount: Cents
}

export function FigureRow({ label, amount, ...ways }: FigureRowProps) {
  return (
    <Row {...ways} about={label}>
      <Text style={styles.label}>{label}: </Text>
      <Text style={styles.amount}>${formatAmount(amount)}</Text>
    </Row>
  )
}

function Row({ onPress, onHelp, about, children }: Ways & { about: string; children: ReactNode }) {
  const row = (
    <Flex style={styles.row}>
      {children}
      {onHelp && (
        <IconButton
          accessibilityLabel={`About ${about}`}
          type="image"
          source={CircleQuestionMark}
          color={COLORS.gray14}
          style={styles.help}
          onPress={onHelp}
        />
      )}
      {onPress && (
        <View style={styles.arrow}>
          <Vector icon={ChevronRight} size={pt(36)} color={COLORS.black2} />
        </View>
      )}
    </Flex>
  )
  return onPress ? <DefaultButton onPress={onPress}>{row}</DefaultButton> : row
}

const styles = StyleSheet.create({
  block: { paddingVertical: pt(20), borderBottomWidth: 1, borderColor: COLORS.gray5 },
  row: { minHeight: pt(72), justifyContent: 'flex-start' },
  title: {
    ...FONTS.SFProText600,
    fontSize: pt(28),
    lineHeight: pt(40),
    color: COLORS.weightBlack,
  },
  label: { ...FONTS.SFProText400, width: pt(180), fontSize: pt(28), lineHeight: pt(40), color: COLORS.gray14 },
  amount: { ...FONTS.SFProText700, fontSize: pt(32), lineHeight: pt(44), color: COLORS.weightBlack },
  help: { width: pt(32), height: pt(32), marginLeft: pt(12) },
  arrow: { marginLeft: 'auto' },
})
