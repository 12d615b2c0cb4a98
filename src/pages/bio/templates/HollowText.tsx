import Svg, { Text } from 'react-native-svg'
import { pt } from '@/core/look/pt'
import { SIZES } from '@/core/look/styles'
import { spokenAlone } from '@/platform/screenReader/spoken'

/** One centred line of letters that are only outlines. */
export const HollowText = ({ text, color }: { text: string; color: string }) => (
  <Svg {...spokenAlone} width="100%" height={pt(62)} accessibilityLabel={text}>
    <Text
      x={SIZES.width / 2}
      y={pt(44)}
      textAnchor="middle"
      fontFamily="CarmenSans-SemiBold"
      fontSize={pt(36)}
      fill="none"
      stroke={color}
      strokeWidth={0.6}
    >
      {text}
    </Text>
  </Svg>
)
