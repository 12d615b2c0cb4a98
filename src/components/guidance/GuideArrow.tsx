import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

/** Points from a help bubble to its control. */
export function GuideArrow({ up, style }: { up?: boolean; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.arrow, style]}>
      <Svg width={pt(34)} height={pt(14)} viewBox="0 0 34 14">
        <Path d={up ? 'M0 14 15.5 1q1.5-1.2 3 0L34 14Z' : 'M0 0 15.5 13q1.5 1.2 3 0L34 0Z'} fill={COLORS.weightBlack} />
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({
  // Reaches into the box: no seam shows between them.
  arrow: { marginVertical: -1 },
})
