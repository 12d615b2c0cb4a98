import { useRef } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { notePress } from './readerPlace'
import type { SpokenButton, SpokenButtonsProps } from './SpokenButtons.types'

/** Offers buttons that are out of sight to a phone's screen reader, at the end of what holds them. */
export function SpokenButtons({ buttons }: SpokenButtonsProps) {
  return (
    <View pointerEvents="none" style={styles.row}>
      {buttons.map(button => (
        <Button key={button.title} {...button} />
      ))}
    </View>
  )
}

function Button({ title, onPress }: SpokenButton) {
  const view = useRef<View>(null)
  const press = () => {
    notePress(view.current)
    onPress()
  }
  return (
    <View
      ref={view}
      accessible
      accessibilityRole="button"
      accessibilityLabel={title}
      {...(Platform.OS === 'ios'
        ? { onAccessibilityTap: press } // without it the tap would go to whatever can be seen there
        : { accessibilityActions: [{ name: 'activate' }], onAccessibilityAction: press })}
      style={styles.button}
    />
  )
}

const styles = StyleSheet.create({
  row: { position: 'absolute', top: 0, right: 0, bottom: 0, flexDirection: 'row' },
  button: { width: 44 },
})
