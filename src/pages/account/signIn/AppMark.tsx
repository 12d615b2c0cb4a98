import Svg, { Path, Rect } from 'react-native-svg'

/** The app's icon. */
export function AppMark({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="-22.800 -22.800 45.600 45.600" aria-hidden>
      <Rect x={-22.8} y={-22.8} width={45.6} height={45.6} rx={10.3} fill="#1E1F20" />
      <Path d="M-6.700-11.500v23" stroke="#fff" strokeWidth={4.6} strokeLinecap="round" />
      <Path d="M-2.500-.9C3-1.400 7.500-4.900 9-12.400 2.500-11.400-2-7.900-2.500-.9z" fill="#1BC663" />
      <Path d="M-2.500.9C3 1.400 7.500 4.900 9 12.400 2.500 11.400-2 7.900-2.500.9z" fill="#fff" />
    </Svg>
  )
}
