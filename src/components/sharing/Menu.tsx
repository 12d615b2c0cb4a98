import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { ImageButton } from '@/components/buttons/ImageButton'
import type { IconProps } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

interface MenuProps {
  source?: IconProps['source']
  title: string
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** One way to share or manage something: a round icon over its name. */
export function Menu({ source, title, onPress, style }: MenuProps) {
  return (
    <View style={[styles.cell, style]}>
      <ImageButton
        accessibilityLabel={title}
        source={source}
        color="light"
        style={styles.button}
        iconStyle={styles.icon}
        onPress={onPress}
      />
      {/* the button says it already */}
      <Text aria-hidden style={styles.title}>
        {title}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  cell: { width: pt(170), height: pt(146), alignItems: 'center' },
  button: {
    width: pt(98),
    height: pt(98),
    marginBottom: pt(16),
    borderWidth: 0,
    borderRadius: pt(49),
    backgroundColor: COLORS.gray8,
  },
  icon: { width: pt(44), height: pt(44) },
  title: {
    ...FONTS.SFProText300,
    textAlign: 'center',
    fontSize: pt(24),
    lineHeight: pt(32),
    letterSpacing: pt(-0.8),
    color: COLORS.weightBlack,
  },
})
