import { StyleSheet } from 'react-native'
import Svg, { Circle, Defs, Ellipse, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg'

const coins = [
  { x: 96, y: 300, size: 38, turn: -18 },
  { x: 214, y: 232, size: 22, turn: 12 },
  { x: 498, y: 118, size: 24, turn: 20 },
  { x: 676, y: 262, size: 42, turn: 16 },
  { x: 400, y: 306, size: 18, turn: -10 },
]

const confetti = [
  { x: 150, y: 150, turn: 30, colour: '#FFD052' },
  { x: 318, y: 108, turn: -20, colour: '#FF9DB8' },
  { x: 300, y: 268, turn: 60, colour: '#9DE0FF' },
  { x: 588, y: 92, turn: 10, colour: '#FFD052' },
  { x: 700, y: 138, turn: -40, colour: '#FF9DB8' },
  { x: 444, y: 214, turn: 80, colour: '#C9B8FF' },
  { x: 44, y: 214, turn: -60, colour: '#9DE0FF' },
]

/** A present that opens over a shower of coins, for the top of both pages. */
export function Banner() {
  return (
    <Svg style={StyleSheet.absoluteFill} viewBox="0 0 750 610" preserveAspectRatio="xMidYMin slice">
      <Defs>
        <LinearGradient id="referralDusk" x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#1d1b3a" />
          <Stop offset="0.55" stopColor="#3a3a96" />
          <Stop offset="1" stopColor="#5a4fc4" />
        </LinearGradient>
        <LinearGradient id="referralLight" x1="0" y1="0" x2="1" y2="0">
          <Stop offset="0" stopColor="#fff" stopOpacity="0" />
          <Stop offset="1" stopColor="#c9b8ff" stopOpacity="0.22" />
        </LinearGradient>
      </Defs>
      <Rect width="750" height="610" fill="url(#referralDusk)" />
      <Path d="M0 330c150-110 250-20 380-60S620 90 750 130v480H0z" fill="url(#referralLight)" />
      <Circle cx="590" cy="210" r="170" fill="#fff" fillOpacity="0.05" />
      <Circle cx="590" cy="210" r="110" fill="#fff" fillOpacity="0.05" />

      {confetti.map(({ x, y, turn, colour }) => (
        <Rect
          key={x}
          x={-9}
          y={-4}
          width="18"
          height="8"
          rx="2"
          fill={colour}
          transform={`translate(${x} ${y}) rotate(${turn})`}
        />
      ))}
      {coins.map(({ x, y, size, turn }) => (
        <G key={x} transform={`translate(${x} ${y}) rotate(${turn})`}>
          <Ellipse rx={size * 0.86} ry={size} fill="#F0A61E" />
          <Ellipse rx={size * 0.66} ry={size * 0.8} fill="#FFD052" />
          <Rect
            x={-size * 0.08}
            y={-size * 0.45}
            width={size * 0.16}
            height={size * 0.9}
            rx={size * 0.08}
            fill="#C77F10"
          />
        </G>
      ))}

      <G transform="translate(500 150)">
        <Path d="M18 72h144v118q-72 12-144 0z" fill="#F4567D" />
        <Path d="M76 72h28v126H76z" fill="#FFD052" />
        <G transform="translate(0 -6) rotate(-9)">
          <Path d="M4 40h168v34H4z" fill="#FF7E9D" />
          <Path d="M74 40h28v34H74z" fill="#FFE08A" />
          <Path d="M88 40C44-14 14 28 88 40 162 28 132-14 88 40" fill="none" stroke="#FFD052" strokeWidth="12" />
        </G>
      </G>
    </Svg>
  )
}
