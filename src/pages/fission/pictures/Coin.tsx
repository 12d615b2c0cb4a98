import Svg, { Circle, Path } from 'react-native-svg'

interface CoinProps {
  size: number
  /** For what can't be had at the moment. */
  isGrey?: boolean
}

/** A golden dollar. */
export function Coin({ size, isGrey }: CoinProps) {
  const [rim, face, ink] = isGrey ? ['#C9C9C9', '#DEDEDE', '#8C8C8C'] : ['#F0A61E', '#FFD052', '#A85F00']
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Circle cx={12} cy={12} r={11.5} fill={rim} />
      <Circle cx={12} cy={12} r={9} fill={face} />
      <Path
        d="M15 9.2C14.6 8 13.4 7.4 12 7.4c-1.7 0-3 .8-3 2.2 0 3.2 6.2 1.4 6.2 4.7 0 1.5-1.4 2.3-3.2 2.3-1.6 0-2.9-.7-3.3-2M12 5.7v12.6"
        stroke={ink}
        strokeWidth={1.6}
        strokeLinecap="round"
        fill="none"
      />
    </Svg>
  )
}
