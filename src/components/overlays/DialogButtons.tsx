import { useRef } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle, TouchableHighlight, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { FONTS } from '@/core/look/styles'

/** A second press within it is part of the first. */
const DOUBLE_PRESS = 500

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
  const pressedAt = useRef(0)
  const press = (action?: () => void) => {
    const isRepeated = Date.now() - pressedAt.current < DOUBLE_PRESS
    pressedAt.current = Date.now()
    if (!isRepeated) action?.()
  }
  return (
    <View style={inRow && styles.row}>
      {btns.map(({ text, positive, textStyle, onPress }, place) => (
        <TouchableHighlight
          key={text}
          accessibilityRole="button"
          activeOpacity={0.6}
          underlayColor="#eee"
          style={[styles.button, inRow && styles.half, inRow && place > 0 && styles.divided]}
          onPress={() => press(onPress)}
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
