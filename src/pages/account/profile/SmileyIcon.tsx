import Svg, { Circle, Path } from 'react-native-svg'

export function SmileyIcon({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 32 32" aria-hidden>
      <Circle cx={16} cy={16} r={15} fill="#FFC83D" />
      <Path d="M8.500 18h15a7.500 7.500 0 0 1-15 0z" fill="#5B2B13" />
      <Path
        d="M8 13c1-3 4-3 5 0M19 13c1-3 4-3 5 0"
        fill="none"
        stroke="#5B2B13"
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  )
}
