import { StyleSheet, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

/** How much of a web page has come, from 0 to 1. */
export function LoadProgressBar({ progress }: { progress: number }) {
  if (progress <= 0 || progress >= 1) return null
  return (
    <View style={styles.track}>
      <View style={[styles.bar, { width: `${progress * 100}%` }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  track: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0, height: pt(8), backgroundColor: COLORS.gary3 },
  bar: { height: '100%', backgroundColor: COLORS.weightBlack },
})
