import { type ReactNode, useContext } from 'react'
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ThemeContext } from '@/core/look/theme'

interface FlexProps {
  style?: StyleProp<ViewStyle>
  onLayout?: (event: LayoutChangeEvent) => void
  pointerEvents?: keyof typeof touches
  /** Phones' screen readers read all that it holds in one go. */
  accessible?: boolean
  children?: ReactNode
}

/** The layout box: a row, centred on both axes, on the theme's white unless `style` says otherwise. */
export function Flex({ style, onLayout, pointerEvents = 'auto', accessible, children }: FlexProps) {
  const { theme } = useContext(ThemeContext)
  return (
    <View
      accessible={accessible}
      onLayout={onLayout}
      style={[styles.box, touches[pointerEvents], { backgroundColor: theme.colors.white }, style]}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
})

// browsers understand these only in a style sheet
const touches = StyleSheet.create({
  auto: { pointerEvents: 'auto' },
  none: { pointerEvents: 'none' },
  'box-none': { pointerEvents: 'box-none' },
  'box-only': { pointerEvents: 'box-only' },
})
