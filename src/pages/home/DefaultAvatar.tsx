import Svg, { Circle, Path, Rect } from 'react-native-svg'

/** Stands for a creator who has chosen no picture. */
export function DefaultAvatar({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 98 98" style={{ borderRadius: size / 2, overflow: 'hidden' }}>
      <Rect width="98" height="98" fill="#e3e1fc" />
      <Circle cx="49" cy="39" r="17" fill="#5d72fa" />
      <Path d="M13 98c0-22 16-35 36-35s36 13 36 35z" fill="#5d72fa" />
    </Svg>
  )
}
