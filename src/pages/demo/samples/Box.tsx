import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { TextButton } from '@/components/buttons/TextButton'

/** Jumps to the right without anything being drawn anew. */
export function Box() {
  const place = useSharedValue(0)
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: place.get() * 255 }] }))
  return (
    <View>
      <Animated.View style={[styles.box, moved]} />
      <TextButton title="Move" size="small" color="light" onPress={() => place.set(Math.random())} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { width: 50, height: 50, marginBottom: 20, borderRadius: 20, backgroundColor: 'tomato' },
})
