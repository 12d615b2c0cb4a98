import { Text, View } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'

interface WithFaceProps {
  text?: string
  size: number
}

/** A text that ends with a laughing face, in one line with its last word. For within another text. */
export function WithFace({ text = '', size }: WithFaceProps) {
  const lastWord = text.lastIndexOf(' ') + 1
  return (
    <>
      {text.slice(0, lastWord)}
      <Text numberOfLines={1}>
        {text.slice(lastWord)} <HappyFace size={size} />
      </Text>
    </>
  )
}

const HappyFace = ({ size }: { size: number }) => (
  <View style={{ width: size, height: size, transform: [{ translateY: size / 5 }] }}>
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Circle cx={12} cy={12} r={11} fill="#FFCE45" />
      <Path
        d="M5.5 10.2c.9-1.7 2.9-1.7 3.8 0M14.7 10.2c.9-1.7 2.9-1.7 3.8 0"
        stroke="#5B3A00"
        strokeWidth={1.7}
        strokeLinecap="round"
        fill="none"
      />
      <Path d="M5.8 13.2h12.4c0 3.9-2.6 6.3-6.2 6.3s-6.2-2.4-6.2-6.3z" fill="#5B3A00" />
      <Path d="M8.6 18.3c.9-1.5 5.9-1.5 6.8 0-2 1.6-4.8 1.6-6.8 0z" fill="#FF6F7D" />
    </Svg>
  </View>
)
