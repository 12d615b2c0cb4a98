import { StyleSheet, Text, View } from 'react-native'
import { COLORS, FONTS } from '@/core/look/styles'

/** DEZ's initial in a round mark, like those of the other platforms. */
export function DezIcon({ size }: { size: number }) {
  return (
    <View aria-hidden style={[styles.mark, { width: size, height: size, borderRadius: size / 2 }]}>
      <Text style={[styles.letter, { fontSize: size * 0.5 }]}>D</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  mark: { justifyContent: 'center', alignItems: 'center', backgroundColor: '#4B3FD1' },
  letter: { ...FONTS.SFProText700, color: COLORS.white },
})
