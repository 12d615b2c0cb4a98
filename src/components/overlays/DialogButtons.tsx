import { type StyleProp, StyleSheet, Text, type TextStyle, TouchableHighlight, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { FONTS } from '@/core/look/styles'

export interface DialogButton {
  text: string
  /** The button that most people want. */
  positive?: boolean
  textStyle?: StyleProp<TextStyle>
  onPress?: () => void
}

/** The row of buttons below a dialog; more than two stand under each other. */
export function DialogButtons({ btns }: { btns: DialogButton[] }) {
  const inRow = btns.length <= 2
  return (
    <View style={inRow && styles.row}>
      {btns.map(({ text, positive, textStyle, onPress }, place) => (
        <TouchableHighlight
          key={text}
          accessibilityRole="button"
          activeOpacity={0.6}
          underlayColor="#eee"
          style={[styles.button, inRow && styles.half, inRow && place > 0 && styles.divided]}
          onPress={onPress}
        >
          <Text style={[styles.buttonText, positive && styles.positive, textStyle]}>{text}</Text>
        </TouchableHighlight>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { height: pt(88), justifyContent: 'center', borderTopWidth: 1, borderColor: '#ddd' },
  half: { flex: 1 },
  divided: { borderLeftWidth: 1 },
  // the usual blue of such buttons, dark enough to be read by everybody
  buttonText: { ...FONTS.SFProText400, fontSize: pt(28), textAlign: 'center', color: '#006FE8' },
  positive: FONTS.SFProText500,
})
