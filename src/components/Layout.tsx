// No screen shows this.

import { type ReactNode, useContext } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { ScrollView } from 'react-native-gesture-handler'
import { ThemeContext } from '@/core/look/theme'

interface LayoutProps {
  scrollEnable?: boolean
  /** Of the content. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A page whose content is stacked from the top and scrolls. */
export function Layout({ scrollEnable, style, children }: LayoutProps) {
  const { theme } = useContext(ThemeContext)
  return (
    <ScrollView
      scrollEnabled={scrollEnable}
      contentContainerStyle={[styles.content, { backgroundColor: theme.colors.white }, style]}
    >
      {children}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-start' },
})
