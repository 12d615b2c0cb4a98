import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { LayoutAnimation, StyleSheet, Text } from 'react-native'
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Icon } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

interface DisclosureProps {
  title: string
  isOpen: boolean
  onToggle: (isOpen: boolean) => void
}

/** Opens and closes what stands below it. */
export function Disclosure({ title, isOpen, onToggle }: DisclosureProps) {
  const turn = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(isOpen ? '180deg' : '0deg', { duration: 300, easing: Easing.linear }) }],
  }))
  return (
    <DefaultButton
      aria-expanded={isOpen}
      onPress={() => {
        LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
        onToggle(!isOpen)
      }}
      style={styles.row}
    >
      <Animated.View style={turn}>
        <Icon type="image" source={ChevronDown} style={styles.arrow} />
      </Animated.View>
      <Text style={styles.title}>{title}</Text>
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: pt(12), paddingVertical: pt(12) },
  arrow: { width: pt(42), height: pt(42) },
  title: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: pt(32), color: COLORS.weightBlack },
})
