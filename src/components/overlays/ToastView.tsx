import WifiOff from 'lucide-react-native/icons/wifi-off'
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { Icon } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { useSpoken } from '@/platform/screenReader/spoken'
import type { MentionId } from '@/store/mention'
import { KeyboardRoom } from './KeyboardRoom'
import { Overlay } from './Overlay'
import { usePresence } from './usePresence'

interface ToastViewProps {
  visible: boolean
  text: string
  id: MentionId | ''
}

/** A dark box in the middle of the screen, which lets all touches through. */
export function ToastView({ visible, text, id }: ToastViewProps) {
  const { present, progress } = usePresence(visible, 150)
  const fade = useAnimatedStyle(() => ({ opacity: progress.get() }))

  // the message may be gone before the box has faded out
  const [shown, setShown] = useState({ text, id })
  if (visible && (text !== shown.text || id !== shown.id)) setShown({ text, id })

  useSpoken(visible && text.replaceAll(/<\/?b>/g, ''))

  if (!present) return null

  const isOffline = shown.id === 'App'
  const isNews = shown.id === 'taskStatus'
  return (
    <Overlay level="toast">
      <View style={styles.middle}>
        <Animated.View role="alert" style={[styles.box, isOffline && styles.belowMiddle, isNews && styles.wide, fade]}>
          {isOffline && <Icon type="image" source={WifiOff} color={COLORS.white} style={styles.icon} />}
          <Text style={[styles.text, isNews && styles.centered]}>
            {isNews ? <Markup text={shown.text} /> : shown.text}
          </Text>
        </Animated.View>
      </View>
      <KeyboardRoom besideKeyboard />
    </Overlay>
  )
}

/** Draws what stands between <b> and </b> larger, on a line of its own. */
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
  middle: { flex: 1, justifyContent: 'center', alignItems: 'center', pointerEvents: 'none' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: pt(686),
    paddingVertical: pt(24),
    paddingHorizontal: pt(28),
    borderRadius: pt(8),
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  // in the middle a screen may say by itself that there is no connection
  belowMiddle: { top: '25%' },
  wide: { width: pt(540) },
  icon: { width: pt(40), height: pt(40), marginRight: pt(16) },
  text: { ...FONTS.SFProText400, flexShrink: 1, fontSize: pt(26), lineHeight: pt(34), color: COLORS.white },
  centered: { flex: 1, textAlign: 'center' },
  bold: { ...FONTS.SFProText700, fontSize: pt(28), lineHeight: pt(40), letterSpacing: pt(-0.8) },
})
