/*
 * Draws a floor's banners as a looping pager and, from two slides up, a thin track with a mark
 * under it. The pager and the marks share one Reanimated value, progress, so the marks move
 * without a React render for each frame. A press hands the slide and its index to the caller, who
 * decides where it leads.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Image } from '@/components/pictures/Image'
import { Pager } from '@/components/tabs/Pager'
import { pt } from '@/core/look/pt'
import { COLORS, SIZES } from '@/core/look/styles'
import type { StoreFloor } from '@/types/floors'
import { BANNER_HEIGHT } from './floorLayout'

type Slide = NonNullable<StoreFloor['banners']>[number]

const TRACK_WIDTH = pt(170)

/** Slides that turn by themselves, with a line below that follows them. */
export function Banner({ slides, onPress }: { slides: Slide[]; onPress: (slide: Slide, index: number) => void }) {
  const progress = useSharedValue(0)
  // The marks divide the track evenly: with four slides each is a quarter of it wide.
  const markWidth = TRACK_WIDTH / slides.length
  return (
    <>
      <View style={styles.slides}>
        <Pager width={SIZES.width} loop turnEvery={3000} duration={600} progress={progress}>
          {slides.map((slide, index) => (
            <DefaultButton
              key={slide.image + slide.link}
              accessibilityLabel={slide.title || `Banner ${index + 1}`}
              activeOpacity={1}
              onPress={() => onPress(slide, index)}
            >
              <Image source={{ uri: slide.image }} resizeMode="cover" style={styles.slide} />
            </DefaultButton>
          ))}
        </Pager>
      </View>
      {slides.length > 1 && (
        <View style={styles.track}>
          <Mark progress={progress} width={markWidth} start={0} />
          {/* comes in from the left while the last slide gives way to the first */}
          <Mark progress={progress} width={markWidth} start={-slides.length} />
        </View>
      )}
    </>
  )
}

function Mark({ progress, width, start }: { progress: SharedValue<number>; width: number; start: number }) {
  // With four slides and progress at 3.5, the first mark stands 3.5 widths in and the second at
  // -0.5, so half of each shows. At progress 1 the second is at -3 widths, wholly outside the
  // track.
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: (progress.get() + start) * width }] }))
  return <Animated.View style={[styles.mark, { width }, moved]} />
}

/**
 * The track must keep its hidden overflow, which cuts off whatever part of a mark lies beyond
 * either end.
 */
const styles = StyleSheet.create({
  slides: { width: SIZES.width, height: BANNER_HEIGHT },
  slide: { width: SIZES.width, height: BANNER_HEIGHT },
  track: {
    alignSelf: 'center',
    width: TRACK_WIDTH,
    height: 2,
    marginTop: pt(20),
    overflow: 'hidden',
    backgroundColor: COLORS.gray6,
  },
  mark: { position: 'absolute', left: 0, height: 2, backgroundColor: COLORS.black2 },
})
