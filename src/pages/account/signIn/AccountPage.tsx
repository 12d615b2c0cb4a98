import type { ReactNode } from 'react'
import { Platform, ScrollView, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { LoadingToast } from '@/components/overlays/LoadingToast'
import { useKeyboardHeight } from '@/components/overlays/useKeyboardHeight'
import { COLORS } from '@/core/look/styles'

interface AccountPageProps {
  /** Stays above what scrolls. */
  head?: ReactNode
  /** Stays below it. */
  foot?: ReactNode
  children: ReactNode
}

/** A screen without the app's header, on which people say who they are. */
export function AccountPage({ head, foot, children }: AccountPageProps) {
  const { top, bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      {head}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      {Platform.OS === 'android' && <KeyboardRoom />}
      {foot}
      <LoadingToast />
    </View>
  )
}

/** iOS scrolls the field in use above the keyboard by itself. */
function KeyboardRoom() {
  const height = useKeyboardHeight()
  return <Animated.View style={useAnimatedStyle(() => ({ height: height.get() }))} />
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  scroll: { flex: 1 },
  content: { alignItems: 'center' },
})
