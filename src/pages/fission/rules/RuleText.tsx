import Copy from 'lucide-react-native/icons/copy'
import { StyleSheet, Text, View } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { TextButton } from '@/components/buttons/TextButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { copyText } from '@/core/messages/copyText'
import { trackClick } from '@/core/tracking/track'
import { fissionEvent } from '@/pages/fission/fissionEvent'
import { placed } from '@/pages/fission/placed'
import { type AppDispatch, type RootState, useAppDispatch } from '@/store/rootStore'
import type { RuleSegment } from '@/types/referral'
import { RULE_TYPE } from '@/types/referralCodes'

interface RuleTextProps {
  segments: RuleSegment[]
  isSmall?: boolean
}

const isButton = ({ attribute }: RuleSegment) => attribute[0] === RULE_TYPE.TextBtn

/** A paragraph of the rules, with a button wherever a link is to be copied. */
export function RuleText({ segments, isSmall }: RuleTextProps) {
  const texts: RuleSegment[][] = [[]]
  for (const segment of segments) {
    if (isButton(segment)) texts.push([segment], [])
    else texts.at(-1)?.push(segment)
  }
  return (
    <View style={styles.paragraph}>
      {placed(texts).map(({ key, item: [first, ...others] }) => {
        if (!first) return null
        if (isButton(first)) return <CopyLink key={key} segment={first} />
        return (
          <Text key={key} style={[styles.text, isSmall && styles.small]}>
            {placed([first, ...others]).map(({ key, item }) => (
              <Words key={key} segment={item} />
            ))}
          </Text>
        )
      })}
    </View>
  )
}

function CopyLink({ segment: { content, display } }: { segment: RuleSegment }) {
  const dispatch = useAppDispatch()
  return (
    <TextButton
      title={display}
      color="black"
      onPress={() => dispatch(copy(content, 'link'))}
      style={styles.button}
      textStyle={styles.buttonText}
    />
  )
}

function Words({ segment: { content, attribute } }: { segment: RuleSegment }) {
  const dispatch = useAppDispatch()
  if (attribute[0] !== RULE_TYPE.IconBtn) {
    return <Text style={attribute.includes(RULE_TYPE.Bold) && FONTS.SFProText700}>{content}</Text>
  }
  return (
    <>
      <Text style={FONTS.SFProText700}>{content} </Text>
      <IconButton
        accessibilityLabel="Copy invite code"
        type="image"
        source={Copy}
        onPress={() => dispatch(copy(content, 'code'))}
        style={styles.copy}
      />
    </>
  )
}

const COPIES = {
  link: { mentionText: 'Invite link is copied', eventName: 'howtoinvite_click_copylink' },
  code: { mentionText: 'Invite code is copied', eventName: 'howtoinvite_click_copy_invitecode' },
}

const copy = (text: string, kind: keyof typeof COPIES) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { mentionText, eventName } = COPIES[kind]
  dispatch(copyText(text, mentionText))
  trackClick(dispatch, fissionEvent('inviterpage', eventName, { invite_code: inviteCode(getState()) }))
}

/** The one that the rules name. */
const inviteCode = ({ fission }: RootState) =>
  fission.fissionDesc.stepDescribe
    ?.flatMap(step => step.content)
    .findLast(({ attribute }) => attribute[0] === RULE_TYPE.IconBtn)?.content ?? ''

const styles = StyleSheet.create({
  paragraph: { flexShrink: 1 },
  text: { ...FONTS.SFProText400, fontSize: pt(28), lineHeight: pt(42), color: COLORS.weightBlack },
  small: { fontSize: pt(26), lineHeight: pt(36) },
  button: { width: pt(622), height: pt(80), marginTop: pt(24) },
  buttonText: { fontSize: pt(28) },
  copy: { width: pt(32), height: pt(32), transform: [{ translateY: pt(6) }], backgroundColor: 'transparent' },
})
