import { useRef } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle, TouchableHighlight, View } from 'react-native'
import { pt, WINDOW } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { TallContent } from '@/platform/views/TallContent'

/** A second press within it is part of the first. */
const DOUBLE_PRESS = 500

export interface DialogButton {
  text: string
  /** The button that most people want. */
  positive?: boolean
  textStyle?: StyleProp<TextStyle>
  onPress?: () => void
}

interface DialogCardProps {
  title?: string
  titleStyle?: StyleProp<TextStyle>
  desc?: string | { text: string; style?: StyleProp<TextStyle> }[]
  btns?: DialogButton[]
}

/** What a dialog or alert says, over its row of buttons, which stay in view; more than two stand under each other. */
export function DialogCard({ title, titleStyle, desc = [], btns = [] }: DialogCardProps) {
  const lines = typeof desc === 'string' ? [{ text: desc, style: undefined }] : desc
  const inRow = btns.length <= 2
  const pressedAt = useRef(0)
  const press = (action?: () => void) => {
    const isRepeated = Date.now() - pressedAt.current < DOUBLE_PRESS
    pressedAt.current = Date.now()
    if (!isRepeated) action?.()
  }
  return (
    <View style={styles.card}>
      <TallContent style={styles.texts}>
        {!!title && <Text style={[styles.title, titleStyle]}>{title}</Text>}
        {lines.map(({ text, style }) => (
          <Text key={text} style={[styles.message, style]}>
            {text}
          </Text>
        ))}
      </TallContent>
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
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    width: pt(540),
    maxWidth: '100%',
    maxHeight: WINDOW.height - pt(200),
    backgroundColor: COLORS.white,
  },
  texts: { alignItems: 'center', paddingHorizontal: pt(26), paddingTop: pt(44), paddingBottom: pt(39) },
  title: {
    ...FONTS.SFProText600,
    fontSize: pt(28),
    lineHeight: pt(36),
    textAlign: 'center',
    color: '#000',
    marginBottom: pt(10),
  },
  message: { ...FONTS.SFProText300, fontSize: pt(26), lineHeight: pt(32), textAlign: 'center', color: '#000' },
  row: { flexDirection: 'row' },
  button: { height: pt(88), justifyContent: 'center', borderTopWidth: 1, borderColor: '#ddd' },
  half: { flex: 1 },
  divided: { borderLeftWidth: 1 },
  // the usual blue of such buttons, dark enough to be read by everybody
  buttonText: { ...FONTS.SFProText400, fontSize: pt(28), textAlign: 'center', color: '#006FE8' },
  positive: FONTS.SFProText500,
})
