import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { RoomBelowScroll } from '@/components/overlays/KeyboardRoom'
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
      <RoomBelowScroll />
      {foot}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  scroll: { flex: 1 },
  content: { alignItems: 'center' },
})
