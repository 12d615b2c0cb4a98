import { type ReactNode, useEffect } from 'react'
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { isBubbleDone } from '@/actions/app/guide'
import { OverEdge } from '@/components/overlays/OverEdge'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackPageExposure } from '@/core/tracking/track'
import { type RootState, useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import {
  type BubbleKey,
  bubbleExposure,
  bubbleParagraphs,
  isNoCheckRegistKey,
  isNoLoginKey,
} from '@/utils/guideBubbles'
import { signedUpBeforeBubbles } from '@/utils/signedUpBeforeBubbles'
import { GuideArrow } from './GuideArrow'

interface BubbleProps {
  guidKey: BubbleKey
  /** Places the bubble in the parent of the control. */
  style?: StyleProp<ViewStyle>
  /** Slides the arrow to the control. */
  imgstyle?: StyleProp<ViewStyle>
  /** The bubble stands below the control and points up. */
  imgTop?: boolean
}

interface NoviceGuidanceProps extends Omit<BubbleProps, 'guidKey'> {
  guidKey: BubbleKey | ''
  isHide?: boolean
  /** The control that the bubble explains. */
  children?: ReactNode
}

/** Explains a control until the creator has used it once; `setNewGuidData` tells that. */
export function NoviceGuidance({ guidKey, isHide, children, ...placing }: NoviceGuidanceProps) {
  const due = useAppSelector(state => guidKey && isBubbleDue(state, guidKey))
  return (
    <>
      {due && !isHide && guidKey && (
        <OverEdge>
          <Bubble key={guidKey} guidKey={guidKey} {...placing} />
        </OverEdge>
      )}
      {children}
    </>
  )
}

function isBubbleDue({ guide, userInfo }: RootState, key: BubbleKey) {
  if (!isSignedIn(userInfo.loginStatus)) return isNoLoginKey(key) && !isBubbleDone(guide.noLoginGuidData, key)
  const forThisAccount = isNoCheckRegistKey(key) || !signedUpBeforeBubbles(userInfo.userInfoData.data)
  return forThisAccount && !isBubbleDone(guide.newGuidData, key)
}

function Bubble({ guidKey, style, imgstyle, imgTop }: BubbleProps) {
  const dispatch = useAppDispatch()
  useEffect(() => trackPageExposure(dispatch, bubbleExposure(guidKey)), [dispatch, guidKey])

  return (
    <View style={[styles.bubble, style]}>
      {imgTop && <GuideArrow up style={imgstyle} />}
      <View style={styles.box}>
        {bubbleParagraphs(guidKey).map(({ title, text }, index) => (
          <Text key={text} style={[styles.text, index > 0 && styles.next]}>
            {!!title && <Text style={styles.title}>{title}</Text>}
            {text}
          </Text>
        ))}
      </View>
      {!imgTop && <GuideArrow style={imgstyle} />}
    </View>
  )
}

const styles = StyleSheet.create({
  bubble: { position: 'absolute', zIndex: 100, pointerEvents: 'none' },
  box: { backgroundColor: COLORS.weightBlack, padding: pt(32), borderRadius: pt(16) },
  text: { ...FONTS.SFProText300, fontSize: pt(28), lineHeight: pt(38), color: COLORS.white },
  title: { ...FONTS.SFProText600, lineHeight: pt(40), textDecorationLine: 'underline' },
  next: { marginTop: pt(20) },
})
