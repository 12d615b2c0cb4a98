import { StyleSheet, Text } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { useResendWait } from './useResendWait'

/** Asks for another code, once the last one has had its time to arrive. */
export function ResendLink({ onPress }: { onPress: () => void }) {
  const seconds = useResendWait()
  const isWaiting = seconds > 0
  return (
    <DefaultButton onPress={onPress} disabled={isWaiting} hitSlop={10} style={styles.link}>
      <Text style={[styles.text, isWaiting && styles.waiting]}>
        {isWaiting ? `Resend(00:${String(seconds).padStart(2, '0')})` : 'Resend'}
      </Text>
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  link: { marginLeft: 'auto' },
  text: {
    ...FONTS.SFProText500,
    fontSize: pt(24),
    lineHeight: pt(28),
    color: COLORS.black2,
    textDecorationLine: 'underline',
  },
  waiting: { color: COLORS.gary4, textDecorationLine: 'none' },
})
