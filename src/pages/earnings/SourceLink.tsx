import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { openLink } from '@/core/openLink'

/** The link through which an order came. */
export function SourceLink({ address, style }: { address: string; style: StyleProp<TextStyle> }) {
  return (
    <DefaultButton
      accessibilityRole="link"
      hitSlop={{ top: 8, bottom: 8 }}
      style={styles.button}
      onPress={() => void openLink(address)}
    >
      <Text numberOfLines={1} style={[style, styles.link]}>
        {address}
      </Text>
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  button: { flexShrink: 1 },
  link: { textDecorationLine: 'underline' },
})
