/*
 * Draws eight pieces over a photo: four dark bands around the box and four white corner marks.
 * Each piece has a `Place`, a worklet that turns the box into a position, and `Piece` applies it
 * as a transform. Box and shift are shared values read inside the animated style, so a drag moves
 * the pieces without rendering React again.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { type Box, movedBy, type Size } from './cropBox'

interface CropFrameProps extends Size {
  box: SharedValue<Box>
  shift: SharedValue<{ x: number; y: number }>
}

/** Where a piece lies, and how much of its height is left. */
type Place = (box: Box, photo: Size) => { x: number; y: number; scaleY?: number }

/** Each as large as the photo, pushed aside by the box. */
const BANDS: Record<string, Place> = {
  // The band is as high as the photo, so its lower edge meets the box's top: top 100 on a height
  // of 900 gives -800. The veil clips the rest.
  above: ({ top }, { height }) => {
    'worklet'
    return { x: 0, y: top - height }
  },
  below: ({ bottom }) => {
    'worklet'
    return { x: 0, y: bottom }
  },
  // Squeezed to the box's own height, as the see-through black would double where it overlapped
  // the bands above and below. A box from 100 to 600 on a height of 900 gives a scale of 500 /
  // 900.
  left: ({ left, top, bottom }, { width, height }) => {
    'worklet'
    return { x: left - width, y: top, scaleY: (bottom - top) / height }
  },
  right: ({ right, top, bottom }, { height }) => {
    'worklet'
    return { x: right, y: top, scaleY: (bottom - top) / height }
  },
}

const ARM = pt(44)
const THICKNESS = pt(8)

/**
 * The lines are centred on the box's edge, half their thickness outside. On the right and at the
 * bottom the arm is taken off too, since a place is a piece's top left corner: with thickness 8
 * and arm 44, a right of 500 gives 460, and the mark ends at 504.
 */
const CORNERS: Record<string, { place: Place; style: ViewStyle }> = {
  topLeft: {
    place: ({ left, top }) => {
      'worklet'
      return { x: left - THICKNESS / 2, y: top - THICKNESS / 2 }
    },
    style: { borderLeftWidth: THICKNESS, borderTopWidth: THICKNESS },
  },
  topRight: {
    place: ({ right, top }) => {
      'worklet'
      return { x: right + THICKNESS / 2 - ARM, y: top - THICKNESS / 2 }
    },
    style: { borderRightWidth: THICKNESS, borderTopWidth: THICKNESS },
  },
  bottomLeft: {
    place: ({ left, bottom }) => {
      'worklet'
      return { x: left - THICKNESS / 2, y: bottom + THICKNESS / 2 - ARM }
    },
    style: { borderLeftWidth: THICKNESS, borderBottomWidth: THICKNESS },
  },
  bottomRight: {
    place: ({ right, bottom }) => {
      'worklet'
      return { x: right + THICKNESS / 2 - ARM, y: bottom + THICKNESS / 2 - ARM }
    },
    style: { borderRightWidth: THICKNESS, borderBottomWidth: THICKNESS },
  },
}

/** Darkens a photo around the box and marks the box's corners. */
export function CropFrame({ width, height, ...frame }: CropFrameProps) {
  return (
    <View style={styles.frame}>
      <View style={styles.veil}>
        {Object.entries(BANDS).map(([name, place]) => (
          <Piece
            key={name}
            {...frame}
            place={place}
            photo={{ width, height }}
            style={[styles.band, { width, height }]}
          />
        ))}
      </View>
      {Object.entries(CORNERS).map(([name, { place, style }]) => (
        <Piece key={name} {...frame} place={place} photo={{ width, height }} style={[styles.corner, style]} />
      ))}
    </View>
  )
}

interface PieceProps extends Omit<CropFrameProps, keyof Size> {
  place: Place
  photo: Size
  style: StyleProp<ViewStyle>
}

function Piece({ box, shift, place, photo, style }: PieceProps) {
  const motion = useAnimatedStyle(() => {
    const at = place(movedBy(shift.get(), box.get()), photo)
    // The scale has to come last, or it would shrink the vertical move as well.
    return { transform: [{ translateX: at.x }, { translateY: at.y }, { scaleY: at.scaleY ?? 1 }] }
  })
  return <Animated.View style={[styles.piece, style, motion]} />
}

/**
 * Pieces scale from their top left corner; around the middle, a shortened side band would slip
 * below the box's top.
 */
const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  veil: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  piece: { position: 'absolute', top: 0, left: 0, transformOrigin: 'top left' },
  band: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  corner: { width: ARM, height: ARM, borderColor: COLORS.white },
})
