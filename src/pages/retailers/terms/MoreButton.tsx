import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import { StyleSheet } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

interface MoreButtonProps {
  /** What it shows more of. */
  subject: string
  isOpen: boolean
  onPress: () => void
}

/** Shows the rest of a text, and hides it again. */
export const MoreButton = ({ subject, isOpen, onPress }: MoreButtonProps) => (
  <DefaultButton
    accessibilityLabel={`All ${subject}`}
    aria-expanded={isOpen}
    activeOpacity={1}
    hitSlop={12}
    style={styles.button}
    onPress={onPress}
  >
    <Vector icon={isOpen ? ChevronUp : ChevronDown} size={pt(32)} color={COLORS.weightBlack} />
  </DefaultButton>
)

const styles = StyleSheet.create({
  button: { width: pt(40), height: pt(40), alignItems: 'center', justifyContent: 'center' },
})
