import { StyleSheet, View } from 'react-native'
import Animated, { interpolate, type SharedValue, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

interface PageMarksProps {
  /** Of the `Pager`, whose pages they stand for. */
  progress: SharedValue<number>
  count: number
  /** Lie on a picture, or stand below the pages. */
  look: 'onPicture' | 'below'
}

const LOOKS = {
  onPicture: {
    plain: pt(12),
    chosen: pt(24),
    ground: 'rgba(255, 255, 255, 0.5)',
    fill: COLORS.white,
    shade: { boxShadow: '0 0 3px rgba(0, 0, 0, 0.4)' },
  },
  below: {
    plain: pt(42),
    chosen: pt(42),
    ground: 'rgba(221, 221, 221, 0.4)',
    fill: COLORS.weightBlack,
    shade: undefined,
  },
}

/** A mark for each page of a carousel; the one in view is filled, and its filling moves on with the pages. */
export function PageMarks({ progress, count, look }: PageMarksProps) {
  if (count < 2) return null
  return (
    <View style={look === 'onPicture' ? styles.onPicture : styles.below}>
      {Array.from({ length: count }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a mark is its place
        <Mark key={index} look={LOOKS[look]} {...{ progress, index, count }} />
      ))}
    </View>
  )
}

interface MarkProps {
  progress: SharedValue<number>
  index: number
  count: number
  look: (typeof LOOKS)[PageMarksProps['look']]
}

function Mark({ progress, index, count, look }: MarkProps) {
  const { plain, chosen, ground, fill } = look
  /** How far the pages have gone beyond this one, from -1 to 1. The first comes again after the last. */
  const passed = useDerivedValue(() => {
    const place = progress.get()
    const start = index === 0 && place > count - 1 ? count : index
    return Math.min(Math.max(place - start, -1), 1)
  })
  const framed = useAnimatedStyle(() => ({ width: interpolate(Math.abs(passed.get()), [0, 1], [chosen, plain]) }))
  const filled = useAnimatedStyle(() => ({ transform: [{ translateX: passed.get() * chosen }] }))
  return (
    <Animated.View style={[styles.mark, look.shade, { backgroundColor: ground }, framed]}>
      <Animated.View style={[styles.fill, { width: chosen, backgroundColor: fill }, filled]} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  onPicture: {
    position: 'absolute',
    left: pt(24),
    bottom: pt(24),
    flexDirection: 'row',
    gap: pt(6),
    pointerEvents: 'none',
  },
  below: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 20 },
  mark: { height: pt(4), overflow: 'hidden' },
  fill: { height: '100%' },
})
