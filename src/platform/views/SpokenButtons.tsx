import { StyleSheet, View } from 'react-native'
import type { SpokenButtonsProps } from './SpokenButtons.types'

/** Offers buttons that are out of sight to a phone's screen reader, at the end of what holds them. */
export function SpokenButtons({ buttons }: SpokenButtonsProps) {
  return (
    <View pointerEvents="none" style={styles.row}>
      {buttons.map(({ title, onPress }) => (
        <View
          key={title}
          accessible
          accessibilityRole="button"
          accessibilityLabel={title}
          accessibilityActions={[{ name: 'activate' }]}
          onAccessibilityAction={onPress}
          style={styles.button}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { position: 'absolute', top: 0, right: 0, bottom: 0, flexDirection: 'row' },
  button: { width: 44 },
})
