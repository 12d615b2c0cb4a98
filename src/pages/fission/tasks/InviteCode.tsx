import { memo, useRef, useState } from 'react'
import { StyleSheet, Text, TextInput, View } from 'react-native'
import { abandonTask, setInviteCode } from '@/actions/fission/joining'
import { TextButton } from '@/components/buttons/TextButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { showModal } from '@/core/messages/showModal'
import { trackClick } from '@/core/tracking/track'
import { fissionEvent } from '@/pages/fission/fissionEvent'
import { WithFace } from '@/pages/fission/pictures/WithFace'
import { fieldFrame } from '@/platform/input/fieldFocus'
import { useAppDispatch } from '@/store/rootStore'
import type { ReferralTask } from '@/types/referral'
import { isTaskDone } from '@/types/referralCodes'
import { ActionBar, taskButton } from './ActionBar'
import { NoCodeLink } from './NoCodeLink'
import { TaskCard } from './TaskCard'
import { taskTexts } from './TaskTitle'

/** Asks for the code of the creator who invited this one. */
export const InviteCode = memo(({ data }: { data: ReferralTask }) => {
  const dispatch = useAppDispatch()
  const click = (eventName: string, eventData = {}) =>
    trackClick(dispatch, fissionEvent('inviteepage', eventName, eventData))

  const giveUp = () => {
    click('donthaveinvitecode_popup_click_confirm')
    void dispatch(abandonTask(data))
  }
  const dontHaveInviteCode = () => {
    click('fill_in_invite_code_click_donthaveinvitecode')
    showModal({
      title: "I don't have the code and don't ask me again.",
      desc: "You won't be able to add the code after you click Confirm. Are you sure?",
      okText: 'Confirm',
      onOk: giveUp,
    })
  }

  return (
    <TaskCard data={data} hideStatusArea>
      <Text style={taskTexts.body}>
        <WithFace text={data.args.content} size={pt(30)} />
      </Text>
      {!isTaskDone(data.status) && <CodeField click={click} />}
      {data.reward ? (
        <ActionBar data={data} dontHaveInviteCode={dontHaveInviteCode} />
      ) : (
        <View style={styles.link}>
          <NoCodeLink onPress={dontHaveInviteCode} />
        </View>
      )}
    </TaskCard>
  )
})

function CodeField({ click }: { click: (eventName: string, eventData?: object) => void }) {
  const dispatch = useAppDispatch()
  const inviteCode = useRef('')
  const [isEmpty, setEmpty] = useState(true)

  const type = (text: string) => {
    inviteCode.current = text
    setEmpty(text === '')
  }
  const confirm = () => {
    if (!inviteCode.current) return
    click('fill_in_invite_code_click_confirm', { invite_code: inviteCode.current })
    void dispatch(setInviteCode({ inviteCode: inviteCode.current }))
  }

  return (
    <View {...fieldFrame} style={styles.row}>
      <TextInput
        accessibilityLabel="Invite code"
        placeholder="Enter your invite code."
        placeholderTextColor={COLORS.gray14}
        maxLength={10}
        autoCapitalize="none"
        autoCorrect={false}
        underlineColorAndroid="transparent"
        onChangeText={type}
        onSubmitEditing={confirm}
        style={styles.field}
      />
      <TextButton
        title="Confirm"
        color="black"
        disabled={isEmpty}
        onPress={confirm}
        style={[taskButton.box, styles.confirm, isEmpty && styles.off]}
        textStyle={taskButton.text}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: pt(88),
    marginTop: pt(24),
    marginHorizontal: pt(32),
    paddingRight: pt(4),
    borderRadius: pt(8),
    backgroundColor: COLORS.gary2,
  },
  field: {
    ...FONTS.SFProText400,
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingHorizontal: pt(28),
    paddingVertical: 0,
    fontSize: pt(26),
    color: COLORS.weightBlack,
  },
  confirm: { boxShadow: '0 0 10px rgba(0, 0, 0, 0.25)' },
  off: { backgroundColor: '#757575' },
  link: { alignItems: 'center', marginTop: pt(24) },
})
