import Svg, { Path } from 'react-native-svg'
import type { OutlineProps } from './Outline.types'

/** A drawing of one line. */
export function Outline({ path, size, color, fill = 'none', strokeWidth }: OutlineProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Path
        d={path}
        fill={fill}
        stroke={color}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  )
}
