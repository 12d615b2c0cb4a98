import { LinearGradient } from 'expo-linear-gradient'
import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, Text, TextInput, View, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { OwnDrag } from '@/components/overlays/OwnDrag'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS, SIZES } from '@/core/look/styles'
import { type Hsv, hexToHsv, hsvToHex } from '@/utils/hsv'
import { latinDigits } from '@/utils/latinDigits'

const SQUARE = { width: SIZES.width, height: 210 }
const MARK = 24
/** Narrow phones keep room for the whole mark at its ends. */
const BAR = { width: Math.min(330, SIZES.width - MARK), height: 20 }
const RAINBOW = ['#F00', '#FF0', '#0F0', '#0FF', '#00F', '#F0F', '#F00'] as const
const WHITE: Hsv = { hue: 0, saturation: 0, value: 1 }

interface ColorPickerProps {
  /** Where it starts: "#" with 3 or 6 digits, else white. */
  color?: string
  /** At every move, with "#" and six upper-case digits. */
  onChange: (color: string) => void
}

/** Keeps the whole mark within a length. */
const inside = (place: number, length: number) => {
  'worklet'
  return Math.min(Math.max(place, MARK / 2), length - MARK / 2)
}

/** Mixes a colour with the finger, or takes its digits. Nothing but the digits is drawn anew while a finger moves. */
export function ColorPicker({ color, onChange }: ColorPickerProps) {
  const mixed = useSharedValue(hexToHsv(color) ?? WHITE)

  const pure = useAnimatedStyle(() => ({
    backgroundColor: hsvToHex({ hue: mixed.get().hue, saturation: 1, value: 1 }),
  }))
  const squareMark = useAnimatedStyle(() => {
    const { saturation, value } = mixed.get()
    return {
      backgroundColor: hsvToHex(mixed.get()),
      transform: [
        { translateX: inside(saturation * SQUARE.width, SQUARE.width) },
        { translateY: inside((1 - value) * SQUARE.height, SQUARE.height) },
      ],
    }
  })
  const barMark = useAnimatedStyle(() => {
    const { hue } = mixed.get()
    return {
      backgroundColor: hsvToHex({ hue, saturation: 1, value: 1 }),
      transform: [{ translateX: (hue / 360) * BAR.width }, { translateY: BAR.height / 2 }],
    }
  })

  return (
    <View style={styles.picker}>
      <TouchArea
        size={SQUARE}
        onTouch={(x, y) => {
          'worklet'
          mixed.set({ hue: mixed.get().hue, saturation: x, value: 1 - y })
        }}
      >
        <Animated.View style={[StyleSheet.absoluteFill, pure]} />
        <LinearGradient colors={['#FFFFFF', '#FFFFFF00']} {...ACROSS} style={StyleSheet.absoluteFill} />
        <LinearGradient colors={['#00000000', '#000000']} style={StyleSheet.absoluteFill} />
        <Animated.View style={[styles.mark, squareMark]} />
      </TouchArea>
      <TouchArea
        size={BAR}
        style={styles.bar}
        onTouch={x => {
          'worklet'
          mixed.set({ ...mixed.get(), hue: x * 360 })
        }}
      >
        <LinearGradient colors={RAINBOW} {...ACROSS} style={[StyleSheet.absoluteFill, styles.rainbow]} />
        <Animated.View style={[styles.mark, barMark]} />
      </TouchArea>
      <HexField mixed={mixed} onChange={onChange} />
    </View>
  )
}

const ACROSS = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } }

interface TouchAreaProps {
  size: { width: number; height: number }
  /** Gets the place as parts of the size; a finger beyond an edge counts as on it. */
  onTouch: (x: number, y: number) => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

function TouchArea({ size: { width, height }, onTouch, style, children }: TouchAreaProps) {
  const follow = ({ x, y }: { x: number; y: number }) => {
    'worklet'
    onTouch(Math.min(1, Math.max(0, x / width)), Math.min(1, Math.max(0, y / height)))
  }
  const finger = Gesture.Pan().minDistance(0).shouldCancelWhenOutside(false).onBegin(follow).onUpdate(follow)
  return (
    <OwnDrag style={style}>
      <GestureDetector gesture={finger} touchAction="none">
        <View collapsable={false} style={{ width, height }}>
          {children}
        </View>
      </GestureDetector>
    </OwnDrag>
  )
}

interface HexFieldProps {
  mixed: ReturnType<typeof useSharedValue<Hsv>>
  onChange: (color: string) => void
}

function HexField({ mixed, onChange }: HexFieldProps) {
  const [text, setText] = useState(() => hsvToHex(mixed.get()))

  const show = (hex: string) => {
    setText(hex)
    onChange(hex)
  }
  useAnimatedReaction(
    () => hsvToHex(mixed.get()),
    (hex, before) => {
      if (before && hex !== before) scheduleOnRN(show, hex)
    },
  )

  const type = (entry: string) => {
    const typed = latinDigits(entry)
    const color = typed.length === 7 ? hexToHsv(typed) : undefined
    if (color) mixed.set(color)
    setText(color ? typed.toUpperCase() : typed)
  }

  return (
    <View style={styles.hex}>
      <Text style={styles.label}>Hex</Text>
      <TextInput
        accessibilityLabel="Hex"
        value={text}
        onChangeText={type}
        onBlur={() => setText(hsvToHex(mixed.get()))}
        autoCapitalize="characters"
        autoCorrect={false}
        maxLength={7}
        style={styles.digits}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  picker: { alignItems: 'center' },
  bar: { marginVertical: pt(40) },
  rainbow: { borderRadius: BAR.height / 2 },
  mark: {
    position: 'absolute',
    top: -MARK / 2,
    left: -MARK / 2,
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    borderWidth: 3,
    borderColor: COLORS.white,
    boxShadow: '0 0 3px rgba(0, 0, 0, 0.5)',
  },
  hex: {
    width: '100%',
    paddingHorizontal: pt(32),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  label: { ...FONTS.SFProText400, fontSize: pt(28), color: COLORS.weightBlack },
  digits: {
    ...FONTS.SFProText400,
    width: pt(204),
    height: pt(80),
    paddingVertical: 0,
    borderRadius: pt(8),
    textAlign: 'center',
    fontSize: pt(28),
    color: COLORS.weightBlack,
    backgroundColor: COLORS.gary2,
  },
})
