import Svg, { ClipPath, Defs, G, Rect, Text } from 'react-native-svg'
import { pt } from '@/core/look/pt'

const COLOURS = ['#324376', '#F5DD90', '#F76C5E', '#e1e1e1']
const SIZE = { width: pt(702), height: 100 }

/** Words cut out of coloured blocks. */
export function MaskedWords() {
  const block = SIZE.width / COLOURS.length
  return (
    <Svg {...SIZE} accessibilityRole="image" accessibilityLabel="Basic Mask">
      <Defs>
        <ClipPath id="words">
          <Text x={SIZE.width / 2} y={70} fontSize={60} fontWeight="bold" textAnchor="middle">
            Basic Mask
          </Text>
        </ClipPath>
      </Defs>
      <G clipPath="url(#words)">
        {COLOURS.map((colour, place) => (
          <Rect key={colour} x={place * block} width={block} height={SIZE.height} fill={colour} />
        ))}
      </G>
    </Svg>
  )
}
