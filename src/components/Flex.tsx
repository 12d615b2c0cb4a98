import { type ReactNode, useContext } from 'react'
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ThemeContext } from '@/core/theme'

interface FlexProps {
  style?: StyleProp<ViewStyle>
  onLayout?: (event: LayoutChangeEvent) => void
  pointerEvents?: 'auto' | 'none' | 'box-none' | 'box-only'
  children?: ReactNode
}

/** The layout box: a row, centred on both axes, on the theme's white unless `style` says otherwise. */
export function Flex({ style, onLayout, pointerEvents = 'auto', children }: FlexProps) {
  const { theme } = useContext(ThemeContext)
  return (
    <View onLayout={onLayout} style={[styles.box, { pointerEvents, backgroundColor: theme.colors.white }, style]}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
})
