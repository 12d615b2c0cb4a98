import Eye from 'lucide-react-native/icons/eye'
import EyeOff from 'lucide-react-native/icons/eye-off'
import { StyleSheet, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Icon } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { keepsFocus } from '@/platform/input/fieldFocus'

/** Shows and hides what is typed into a masked field. */
export function EyeToggle({ isMasked, onPress }: { isMasked: boolean; onPress: () => void }) {
  return (
    <View {...keepsFocus} style={styles.toggle}>
      <DefaultButton
        accessibilityLabel={isMasked ? 'Show password' : 'Hide password'}
        hitSlop={{ left: 15, right: 15, top: 10, bottom: 10 }}
        onPress={onPress}
      >
        <Icon type="image" source={isMasked ? EyeOff : Eye} color={COLORS.gray14} style={styles.icon} />
      </DefaultButton>
    </View>
  )
}

const styles = StyleSheet.create({
  toggle: { marginRight: pt(24) },
  icon: { width: pt(32), height: pt(32) },
})
