import ArrowUpToLine from 'lucide-react-native/icons/arrow-up-to-line'
import { StyleSheet } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

interface BackToTopProps {
  /** How far the list reaches below its window. */
  roomBelow?: number
  onPress: () => void
}

/** Over the lower right corner of a list that was scrolled far. */
export const BackToTop = ({ roomBelow = 0, onPress }: BackToTopProps) => (
  <IconButton
    accessibilityLabel="Back to top"
    type="image"
    source={ArrowUpToLine}
    style={[styles.button, { bottom: pt(48) + roomBelow }]}
    iconStyle={styles.icon}
    onPress={onPress}
  />
)

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: pt(32),
    width: pt(72),
    height: pt(72),
    borderRadius: pt(36),
    borderWidth: 1,
    borderColor: COLORS.gray6,
  },
  icon: { width: pt(36), height: pt(36) },
})
