import { type StyleProp, View, type ViewStyle } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

interface GraphicProps {
  /** Lengths are design units. */
  w: number
  h: number
  mt?: number
  mb?: number
  br?: number
  /** An arch has its two top corners rounded. */
  type?: 'arch'
  btr?: number
  style?: StyleProp<ViewStyle>
}

/** A grey shape in the place of content that is still loading. */
export function Graphic({ w, h, mt = 0, mb = 0, br, type, btr = 220, style }: GraphicProps) {
  const shape: ViewStyle = {
    width: pt(w),
    height: pt(h),
    marginTop: pt(mt),
    marginBottom: pt(mb),
    backgroundColor: COLORS.gray8,
  }
  if (br) shape.borderRadius = pt(br)
  if (type === 'arch') Object.assign(shape, { borderTopLeftRadius: pt(btr), borderTopRightRadius: pt(btr) })
  return <View style={[shape, style]} />
}
