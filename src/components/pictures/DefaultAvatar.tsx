import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'

/** Stands for a creator who has chosen no picture. */
export const DefaultAvatar = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <View style={[style, styles.ground]}>
    <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="xMidYMax meet">
      <Circle cx={50} cy={42} r={17} fill="#B9B4AB" />
      <Path d="M14 100c2-24 17-35 36-35s34 11 36 35z" fill="#B9B4AB" />
    </Svg>
  </View>
)

const styles = StyleSheet.create({
  ground: { overflow: 'hidden', backgroundColor: '#EFECE6' },
})
