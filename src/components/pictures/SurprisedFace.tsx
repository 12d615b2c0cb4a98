import Svg, { Circle, Path } from 'react-native-svg'

/** In the manner of lucide's icons, which have no such face. */
export const SurprisedFace = ({
  size,
  color,
  strokeWidth,
}: {
  size?: number
  color?: string
  strokeWidth?: number
}) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" stroke={color} strokeWidth={strokeWidth}>
    <Circle cx={12} cy={12} r={10} />
    <Circle cx={12} cy={16} r={2} />
    <Path d="M9 9h.01M15 9h.01" strokeLinecap="round" />
  </Svg>
)
