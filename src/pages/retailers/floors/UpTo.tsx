import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { Retailer } from '@/types/product'
import { rateText } from '@/utils/retailerTerms'

interface UpToProps {
  retailer: Partial<Retailer>
  /** Of the figure, and how wide it may get. */
  size: number
  room: number
  style: StyleProp<TextStyle>
}

const LEAST_SIZE = 22
/** Of a bold digit or letter, as a part of its size. */
const WIDTH = 0.68

/** "Up to 8%". A long amount gets smaller digits rather than lose some of them. */
export function UpTo({ retailer, size, room, style }: UpToProps) {
  const rate = rateText(retailer)
  const fitting = Math.max(LEAST_SIZE, Math.min(size, room / (WIDTH * rate.length)))
  return (
    <Text numberOfLines={1} style={style}>
      Up to <Text style={[styles.rate, { fontSize: pt(fitting) }]}>{rate}</Text>
    </Text>
  )
}

const styles = StyleSheet.create({
  rate: { ...FONTS.SFProText700, color: COLORS.weightBlack },
})
