import X from 'lucide-react-native/icons/x'
import { type DimensionValue, StyleSheet } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

/** Hangs below the panel. */
export const ClosePop = ({ left, onPress }: { left: DimensionValue; onPress: () => void }) => (
  <IconButton
    accessibilityLabel="Close"
    type="image"
    source={X}
    color={COLORS.white}
    onPress={onPress}
    style={[styles.button, { left }]}
    iconStyle={styles.icon}
  />
)

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: pt(-112),
    width: pt(64),
    height: pt(64),
    borderRadius: pt(32),
    borderWidth: pt(3),
    borderColor: COLORS.white,
    backgroundColor: 'transparent',
  },
  icon: { width: pt(36), height: pt(36) },
})
