import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HeaderIcon } from '@/components/header/HeaderIcon'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

interface WayBackProps {
  /** Hides the arrow below, at the same place. */
  onWhite: boolean
  onPress: () => void
}

/** Stands in for the screen's own arrow on a layer that covers it. */
export function WayBack({ onWhite, onPress }: WayBackProps) {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.corner, onWhite && styles.white, { height: pt(88) + top, paddingTop: top }]}>
      <HeaderIcon icon={ChevronLeft} label="Back" onPress={onPress} />
    </View>
  )
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, left: 0, justifyContent: 'center', paddingHorizontal: pt(32) },
  white: { backgroundColor: COLORS.white },
})
