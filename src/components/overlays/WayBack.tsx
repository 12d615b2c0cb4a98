import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HeaderIcon } from '@/components/header/HeaderIcon'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

/** Stands in for the header's arrow on a layer that covers it. */
export function WayBack({ onPress }: { onPress: () => void }) {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.corner, { height: pt(88) + top, paddingTop: top }]}>
      <HeaderIcon icon={ChevronLeft} label="Back" onPress={onPress} />
    </View>
  )
}

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 0,
    left: 0,
    justifyContent: 'center',
    paddingHorizontal: pt(32),
    backgroundColor: COLORS.white,
  },
})
