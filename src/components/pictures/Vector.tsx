import Svg, { Path } from 'react-native-svg'
import type { VectorIcon } from '@/types/vectorIcon'

/** One stroke width for every icon of the app, on lucide's grid of 24. */
const STROKE = 1.75

export function Vector({ icon: Drawing, size = 24, color }: { icon: VectorIcon; size?: number; color: string }) {
  if (!('icon' in Drawing)) return <Drawing size={size} color={color} strokeWidth={STROKE} />

  const [width, height, , , path] = Drawing.icon
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${width} ${height}`}>
      <Path d={path.toString()} fill={color} />
    </Svg>
  )
}
