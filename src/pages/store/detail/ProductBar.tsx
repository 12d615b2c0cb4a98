import { useNavigation } from '@react-navigation/native'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import Share from 'lucide-react-native/icons/share'
import { StyleSheet, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { IconButton } from '@/components/buttons/IconButton'
import { HeaderTitle } from '@/components/header/HeaderTitle'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

/** From here on the bar hides what scrolls below it. */
const OPAQUE_AT = 100

/** Lies over the pictures and becomes a header when they scroll away. */
export function ProductBar({ offset, onShare }: { offset: SharedValue<number>; onShare: () => void }) {
  const navigation = useNavigation()
  const { top } = useSafeAreaInsets()
  const ground = useAnimatedStyle(() => ({ opacity: Math.min(1, Math.max(0, offset.get() / OPAQUE_AT)) }))

  return (
    <View style={[styles.bar, { height: pt(88) + top, paddingTop: top }]}>
      <Animated.View style={[styles.ground, { paddingTop: top }, ground]}>
        <HeaderTitle text="Product details" />
      </Animated.View>
      <IconButton
        accessibilityLabel="Back"
        type="image"
        source={ChevronLeft}
        from="navigation"
        style={styles.button}
        iconStyle={styles.icon}
        onPress={() => navigation.goBack()}
      />
      <IconButton
        accessibilityLabel="Share"
        type="image"
        source={Share}
        style={styles.button}
        iconStyle={styles.icon}
        onPress={onShare}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: pt(24),
  },
  ground: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.gray6,
    backgroundColor: COLORS.white,
  },
  button: { width: pt(64), height: pt(64), borderRadius: pt(32), backgroundColor: 'rgba(255, 255, 255, 0.85)' },
  icon: { width: pt(40), height: pt(40) },
})
