import { StyleSheet } from 'react-native'
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg'

/** The picture behind the bio card: dusk colours with a soft wave of light. */
export function BioBanner() {
  return (
    <Svg style={StyleSheet.absoluteFill} viewBox="0 0 686 222" preserveAspectRatio="xMidYMid slice">
      <Defs>
        <LinearGradient id="bioDusk" x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#1d1b3a" />
          <Stop offset="0.55" stopColor="#3a3a96" />
          <Stop offset="1" stopColor="#5a4fc4" />
        </LinearGradient>
        <LinearGradient id="bioLight" x1="0" y1="0" x2="1" y2="0">
          <Stop offset="0" stopColor="#fff" stopOpacity="0" />
          <Stop offset="1" stopColor="#c9b8ff" stopOpacity="0.22" />
        </LinearGradient>
      </Defs>
      <Rect width="686" height="222" fill="url(#bioDusk)" />
      <Path d="M0 182c120-70 210-10 330-40S560 20 686 40v182H0z" fill="url(#bioLight)" />
      <Path d="M180 222c110-60 230-10 330-50s130-70 176-70v120z" fill="url(#bioLight)" />
      <Circle cx="606" cy="34" r="74" fill="#fff" fillOpacity="0.05" />
      <Circle cx="606" cy="34" r="44" fill="#fff" fillOpacity="0.05" />
    </Svg>
  )
}
