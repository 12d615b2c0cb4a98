import { HeaderShownContext } from '@react-navigation/elements'
import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BackButton } from '@/components/header/BackButton'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

/** Fills a screen's place, with a way back where no header has one: the screen would have brought its own. */
export function StandIn({ children }: { children?: ReactNode }) {
  const { top } = useSafeAreaInsets()
  const hasHeader = useContext(HeaderShownContext)
  const needsWayBack = useNavigation().canGoBack() && !hasHeader

  return (
    <View style={styles.page}>
      {needsWayBack && (
        <View style={[styles.bar, { height: pt(88) + top, paddingTop: top }]}>
          <BackButton />
        </View>
      )}
      <View style={styles.content}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: pt(32) },
  content: { flex: 1 },
})
