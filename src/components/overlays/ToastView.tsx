import { useState } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { Icon, type IconProps } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { useSpoken } from '@/platform/system/screenReader'
import { Overlay } from './Overlay'
import { usePresence } from './usePresence'

export interface ToastViewProps {
  visible: boolean
  text: string
  /** Draws what stands between <b> and </b> larger, on a line of its own. */
  bold?: boolean
  source?: IconProps['source']
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

export function ToastView({ visible, text, bold, source, style, textStyle }: ToastViewProps) {
  const { present, progress } = usePresence(visible, 150)
  const fade = useAnimatedStyle(() => ({ opacity: progress.get() }))

  // the message may be gone before the box has faded out
  const [shown, setShown] = useState({ text, bold, source })
  if (visible && (text !== shown.text || bold !== shown.bold || source !== shown.source)) {
    setShown({ text, bold, source })
  }

  useSpoken(visible && text.replaceAll(/<\/?b>/g, ''))

  if (!present) return null

  return (
    <Overlay level="toast">
      <View style={styles.middle}>
        <Animated.View role="alert" style={[styles.box, style, fade]}>
          {shown.source && <Icon type="image" source={shown.source} color={COLORS.white} style={styles.icon} />}
          <Text style={[styles.text, textStyle]}>{shown.bold ? <Markup text={shown.text} /> : shown.text}</Text>
        </Animated.View>
      </View>
    </Overlay>
  )
}

function Markup({ text }: { text: string }) {
  // every second piece stood between the tags; a text without any is bold as a whole
  const pieces = text.includes('<b>') ? text.split(/<b>([\s\S]*?)<\/b>/) : ['', text]
  return pieces.map((piece, place) =>
    place % 2 ? (
      <Text key={piece} style={styles.bold}>
        {pieces[place - 1] && '\n'}
        {piece}
      </Text>
    ) : (
      piece
    ),
  )
}

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, justifyContent: 'center', alignItems: 'center', pointerEvents: 'none' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: pt(686),
    paddingVertical: pt(24),
    paddingHorizontal: pt(28),
    borderRadius: pt(8),
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  icon: { width: pt(40), height: pt(40), marginRight: pt(16) },
  text: { ...FONTS.SFProText400, flexShrink: 1, fontSize: pt(26), lineHeight: pt(34), color: COLORS.white },
  bold: { ...FONTS.SFProText700, fontSize: pt(28), lineHeight: pt(40), letterSpacing: pt(-0.8) },
})
