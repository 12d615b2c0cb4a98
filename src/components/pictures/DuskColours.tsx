import { Defs, LinearGradient, Stop } from 'react-native-svg'

/**
 * What banners are painted with: with the id "my", `url(#myDusk)` is the ground and `url(#myLight)` the waves over it.
 * Each banner needs an id of its own: a browser takes no colours from a screen that is out of sight.
 */
export const DuskColours = ({ id }: { id: string }) => (
  <Defs>
    <LinearGradient id={`${id}Dusk`} x1="0" y1="0" x2="1" y2="1">
      <Stop offset="0" stopColor="#1d1b3a" />
      <Stop offset="0.55" stopColor="#3a3a96" />
      <Stop offset="1" stopColor="#5a4fc4" />
    </LinearGradient>
    <LinearGradient id={`${id}Light`} x1="0" y1="0" x2="1" y2="0">
      <Stop offset="0" stopColor="#fff" stopOpacity="0" />
      <Stop offset="1" stopColor="#c9b8ff" stopOpacity="0.22" />
    </LinearGradient>
  </Defs>
)
