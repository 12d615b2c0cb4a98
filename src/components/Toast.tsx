import { useEffect, useState } from 'react'
import { AppState, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { pt } from '@/core/pt'
import { COLORS, FONTS } from '@/core/styles'
import { setMentionVisible } from '@/store/mention'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { Icon, type IconProps } from './Icon'
import { Overlay } from './Overlay'
import { useInFront } from './useInFront'
import { usePresence } from './usePresence'

interface ToastProps {
  /** Shows the messages that `showMention` aims at this id; without an id, those that name none. */
  id?: string
  /** Said when a message comes without a text. */
  text?: string
  source?: IconProps['source']
  /** Draws what stands between <b> and </b> larger, on a line of its own. */
  bold?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** Where a screen shows the app's one-line messages. */
export function Toast({ id, text = '', source, bold, style, textStyle }: ToastProps) {
  const dispatch = useAppDispatch()
  const isInFront = useInFront()
  const { mentionVisible, mentionText, mentionId } = useAppSelector(state => state.mention)
  const isForAll = mentionId === ''
  const visible = mentionVisible && isInFront && (isForAll || mentionId === id)

  // the store forgets the text at once, the box needs it until it has faded out
  const [message, setMessage] = useState('')
  const next = visible ? mentionText || text : message
  if (next !== message) setMessage(next)
  const { present, progress } = usePresence(visible, 150)
  const fade = useAnimatedStyle(() => ({ opacity: progress.get() }))

  useEffect(() => {
    if (!visible) return
    const subscription = AppState.addEventListener('change', status => {
      if (status === 'background') dispatch(setMentionVisible(false))
    })
    return () => subscription.remove()
  }, [visible, dispatch])

  if (!present) return null

  return (
    <Overlay level="toast">
      <View style={styles.middle}>
        <Animated.View role="alert" style={[styles.box, style, fade]}>
          {source && <Icon type="image" source={source} color={COLORS.white} style={styles.icon} />}
          <Text style={[styles.text, textStyle]}>{bold && !isForAll ? <Markup text={message} /> : message}</Text>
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
  text: { flexShrink: 1, fontSize: pt(26), lineHeight: pt(34), color: COLORS.white },
  bold: { ...FONTS.SFProText700, fontSize: pt(28), lineHeight: pt(40), letterSpacing: pt(-0.8) },
})
