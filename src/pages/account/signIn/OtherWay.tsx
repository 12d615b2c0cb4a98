import { StyleSheet, Text } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

interface OtherWayProps {
  question: string
  answer: string
  onPress: () => void
}

/** Leads from signing in to signing up, and back. */
export function OtherWay({ question, answer, onPress }: OtherWayProps) {
  return (
    <DefaultButton onPress={onPress} hitSlop={10} style={styles.row}>
      <Text style={styles.question}>{question}</Text>
      <Text style={styles.answer}>{answer}</Text>
    </DefaultButton>
  )
}

const text = { fontSize: pt(26), lineHeight: pt(34), color: COLORS.weightBlack }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: pt(6), marginTop: pt(14) },
  question: { ...FONTS.SFProText300, ...text },
  answer: { ...FONTS.SFProText700, ...text },
})
