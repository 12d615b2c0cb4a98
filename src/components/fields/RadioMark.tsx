import { StyleSheet, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

/** The look of a radio button, for rows that are pressed as a whole. */
export function RadioMark({ checked }: { checked?: boolean }) {
  return <View style={[styles.ring, checked && styles.filled]}>{checked && <View style={styles.dot} />}</View>
}

const styles = StyleSheet.create({
  ring: {
    margin: pt(3),
    width: pt(34),
    height: pt(34),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: pt(2),
    borderRadius: pt(20),
    borderColor: COLORS.weightBlack,
  },
  filled: { width: pt(40), height: pt(40), margin: 0, backgroundColor: COLORS.weightBlack },
  dot: { width: pt(16), height: pt(16), borderRadius: pt(8), backgroundColor: COLORS.white },
})
