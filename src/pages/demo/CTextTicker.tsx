import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, Text } from 'react-native'
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated'

const TEXT = 'Super long piece of text is long. The quick brown fox jumps over the lazy dog.'
const WIDTH = 500
const run = { duration: 3000, easing: Easing.linear }

/** One line that runs through its box, from end to end and back. */
export function CTextTicker() {
  const [length, setLength] = useState(0)
  const place = useSharedValue(0)

  useEffect(() => {
    const end = Math.min(0, WIDTH - length)
    if (end) {
      place.set(
        withRepeat(withSequence(withDelay(1000, withTiming(end, run)), withDelay(1000, withTiming(0, run))), -1),
      )
    }
    return () => cancelAnimation(place)
  }, [length, place])

  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: place.get() }] }))
  return (
    // lets the line be longer than its box
    <ScrollView horizontal scrollEnabled={false} style={styles.box} contentContainerStyle={styles.content}>
      <Animated.View style={moved} onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}>
        <Text numberOfLines={1} style={styles.text}>
          {TEXT}
        </Text>
      </Animated.View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  box: { width: WIDTH, height: 50, flexGrow: 0, backgroundColor: 'tomato' },
  content: { alignItems: 'center' },
  text: { fontSize: 24 },
})
