import { type StyleProp, StyleSheet, Text, type TextStyle, TouchableHighlight, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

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

/** What a dialog or alert says, over its row of buttons; more than two stand under each other. */
export function DialogCard({ title, titleStyle, desc = [], btns = [] }: DialogCardProps) {
  const lines = typeof desc === 'string' ? [{ text: desc, style: undefined }] : desc
  const inRow = btns.length <= 2
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        {!!title && <Text style={[styles.title, titleStyle]}>{title}</Text>}
        {lines.map(({ text, style }) => (
          <Text key={text} style={[styles.message, style]}>
            {text}
          </Text>
        ))}
      </View>
      <View style={inRow && styles.row}>
        {btns.map(({ text, positive, textStyle, onPress }, place) => (
          <TouchableHighlight
            key={text}
            accessibilityRole="button"
            activeOpacity={0.6}
            underlayColor="#eee"
            style={[styles.button, inRow && styles.half, inRow && place > 0 && styles.divided]}
            onPress={() => onPress?.()}
          >
            <Text style={[styles.buttonText, positive && styles.positive, textStyle]}>{text}</Text>
          </TouchableHighlight>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { width: pt(540), maxWidth: '100%', backgroundColor: COLORS.white },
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
