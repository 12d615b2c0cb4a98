import { ScrollView, StyleSheet } from 'react-native'
import type { TallContentProps } from './TallContent.types'

/** As high as what it holds; scrolls when there is no room for all of it. */
export function TallContent({ style, children }: TallContentProps) {
  return (
    <ScrollView
      bounces={false}
      nestedScrollEnabled
      keyboardShouldPersistTaps="always"
      showsVerticalScrollIndicator={false}
      style={styles.frame}
      contentContainerStyle={style}
    >
      {children}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  frame: { flexGrow: 0, flexShrink: 1 },
})
