import { StyleSheet } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { pt } from '@/core/look/pt'
import type { VectorIcon } from '@/types/vectorIcon'

interface HeaderIconProps {
  icon: VectorIcon
  /** Names the icon for screen readers. */
  label: string
  onPress: () => void
  disabled?: boolean
}

export function HeaderIcon({ icon, label, ...press }: HeaderIconProps) {
  return (
    <IconButton
      {...press}
      type="image"
      source={icon}
      from="navigation"
      accessibilityLabel={label}
      style={styles.icon}
    />
  )
}

const styles = StyleSheet.create({
  icon: { width: pt(40), height: pt(40) },
})
