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
  color?: string
}

export function HeaderIcon({ icon, label, ...button }: HeaderIconProps) {
  return (
    <IconButton
      {...button}
      type="image"
      source={icon}
      from="navigation"
      accessibilityLabel={label}
      style={styles.icon}
    />
  )
}

const styles = StyleSheet.create({
  icon: { width: pt(40), height: pt(40), backgroundColor: 'transparent' },
})
