import type { Ref } from 'react'
import { StyleSheet, Text, type TextProps, View } from 'react-native'

export interface TitleProps extends Pick<TextProps, 'numberOfLines' | 'style'> {
  text: string | undefined
}

/** Where a phone's screen reader begins: an iPhone's can't be led to a mere text. */
export function Title({ ref, text, ...look }: TitleProps & { ref: Ref<View> }) {
  if (!text) return null
  return (
    <View ref={ref} accessible accessibilityRole="header" style={styles.place}>
      <Text {...look}>{text}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { flexShrink: 1 },
})
