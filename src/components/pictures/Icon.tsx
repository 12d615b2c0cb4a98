import Check from 'lucide-react-native/icons/check'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Lottie } from '@/platform/views/Lottie'
import type { LottieSource } from '@/platform/views/Lottie.types'
import type { VectorIcon } from '@/types/vectorIcon'
import { Image, type Picture } from './Image'
import { Vector } from './Vector'

const GLYPHS = { checkmark: Check, 'chevron-down': ChevronDown }

export interface IconProps {
  /** "font" draws `name`, "image" draws `source`, "lottie" plays `lottieSource`; without a type nothing is drawn. */
  type?: 'font' | 'image' | 'lottie'
  name?: keyof typeof GLYPHS
  /** A picture, or a drawn icon such as lucide's `House` and the brand mark `faTiktok`. */
  source?: Picture | VectorIcon
  lottieSource?: LottieSource
  /** Of glyphs and drawn icons: as large as the box when not given. */
  size?: number
  color?: string
  /** Of the box. What it holds is as large, unless `iconStyle` says otherwise. */
  style?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<ImageStyle>
}

export function Icon({ type, name, source, lottieSource, size, color = '#000', style, iconStyle }: IconProps) {
  if (!type) return null

  const { width, height } = StyleSheet.flatten(style) ?? {}
  const inner = StyleSheet.flatten([{ width, height } as ImageStyle, iconStyle])
  const drawn = type === 'font' ? name && GLYPHS[name] : isVector(source) && source

  return (
    <View style={[styles.box, style]}>
      {type === 'lottie' && lottieSource && <Lottie source={lottieSource} style={{ width, height }} />}
      {type === 'image' && !isVector(source) && <Image source={source} style={inner} />}
      {type !== 'lottie' && drawn && (
        <Vector icon={drawn} size={size ?? (typeof inner.width === 'number' ? inner.width : undefined)} color={color} />
      )}
    </View>
  )
}

const isVector = (source: IconProps['source']): source is VectorIcon =>
  typeof source === 'function' || (typeof source === 'object' && ('$$typeof' in source || 'icon' in source))

const styles = StyleSheet.create({
  box: { justifyContent: 'center', alignItems: 'center' },
})
