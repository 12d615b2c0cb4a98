import { NavigationRouteContext } from '@react-navigation/native'
import { useCallback, useContext } from 'react'
import { StyleSheet, Text, type TextProps, View } from 'react-native'

/** By the keys of their screens: a header is drawn beside its screen, not in it. */
const titles = new Map<string, View>()

export const titleOf = (screen: string) => titles.get(screen)

interface ScreenTitleProps extends Pick<TextProps, 'numberOfLines' | 'style'> {
  text: string | undefined
}

/** Names a screen. A phone's screen reader begins there, but an iPhone's can't be led to a mere text. */
export function ScreenTitle({ text, ...look }: ScreenTitleProps) {
  const { key: screen = '' } = useContext(NavigationRouteContext) ?? {}
  const enter = useCallback(
    (view: View | null) => {
      if (!view) return
      titles.set(screen, view)
      return () => void titles.delete(screen)
    },
    [screen],
  )
  if (!text) return null
  return (
    <View ref={enter} accessible accessibilityRole="header" style={styles.place}>
      <Text {...look}>{text}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { flexShrink: 1 },
})
