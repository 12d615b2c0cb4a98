import { StyleSheet } from 'react-native'
import { UnderlineButton } from '@/components/buttons/UnderlineButton'
import { pt } from '@/core/look/pt'

export const NoCodeLink = ({ onPress }: { onPress: () => void }) => (
  <UnderlineButton title="I don’t have an invite code." onPress={onPress} textStyle={styles.text} />
)

const styles = StyleSheet.create({ text: { fontSize: pt(24), lineHeight: pt(34) } })
