import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native'
import { pt, WINDOW } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { TallContent } from '@/platform/views/TallContent'
import { type DialogButton, DialogButtons } from './DialogButtons'
import { LayerTitle } from './LayerTitle'

interface DialogCardProps {
  title?: string
  titleStyle?: StyleProp<TextStyle>
  desc?: string | { text: string; style?: StyleProp<TextStyle> }[]
  btns?: DialogButton[]
}

/** What a dialog or alert says, over its row of buttons, which stay in view. */
export function DialogCard({ title, titleStyle, desc = [], btns = [] }: DialogCardProps) {
  const lines = typeof desc === 'string' ? [{ text: desc, style: undefined }] : desc
  return (
    <View style={styles.card}>
      <TallContent style={styles.texts}>
        <LayerTitle text={title} style={[styles.title, titleStyle]} />
        {lines.map(({ text, style }) => (
          <Text key={text} style={[styles.message, style]}>
            {text}
          </Text>
        ))}
      </TallContent>
      <DialogButtons btns={btns} />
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
})
