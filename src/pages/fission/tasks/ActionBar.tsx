import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { setReceiveReward } from '@/actions/fission/claims'
import { TextButton } from '@/components/buttons/TextButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { fissionEvent } from '@/pages/fission/fissionEvent'
import { ClaimedMark } from '@/pages/fission/pictures/ClaimedMark'
import { Coin } from '@/pages/fission/pictures/Coin'
import { useAppDispatch } from '@/store/rootStore'
import type { ReferralTask } from '@/types/referral'
import { SPECIAL_COLUMN, TASK_STATUS, TASK_TYPES } from '@/types/referralCodes'
import { NoCodeLink } from './NoCodeLink'
import { useGo } from './useGo'

interface ActionBarProps {
  data: ReferralTask
  /** Offers to say that there is no code, as long as none was entered. */
  dontHaveInviteCode?: () => void
}

/** What a task brings, and what can be done about it now. */
export const ActionBar = memo(({ data, dontHaveInviteCode }: ActionBarProps) => (
  <View style={styles.bar}>
    <View style={styles.reward}>
      <Coin size={pt(48)} />
      <Text style={styles.amount}>+{data.reward}</Text>
    </View>
    <NextStep data={data} dontHaveInviteCode={dontHaveInviteCode} />
  </View>
))

const COLUMNS: number[] = Object.values(SPECIAL_COLUMN)

function NextStep({ data, dontHaveInviteCode }: ActionBarProps) {
  const dispatch = useAppDispatch()
  const go = useGo()
  const { specialColumn, status, taskType, taskRecordID, reward } = data
  if (!COLUMNS.includes(specialColumn)) return null

  const claim = () => {
    if (taskType === TASK_TYPES.FirstOrder) {
      trackClick(dispatch, fissionEvent('inviteepage', 'firstorder_click_claim', {}))
    }
    void dispatch(setReceiveReward({ taskRecordID, reward }))
  }

  switch (status) {
    case TASK_STATUS.Completed:
      return (
        <TextButton title="Claim" color="black" onPress={claim} style={taskButton.box} textStyle={taskButton.text} />
      )
    case TASK_STATUS.Claimed:
      return <ClaimedMark style={taskButton.box} />
    case TASK_STATUS.Undone:
    case TASK_STATUS.InProgress:
      if (specialColumn === SPECIAL_COLUMN.Single) {
        return dontHaveInviteCode ? <NoCodeLink onPress={dontHaveInviteCode} /> : null
      }
      return (
        <TextButton
          title="Go"
          color="black"
          onPress={() => go(specialColumn)}
          style={taskButton.box}
          textStyle={taskButton.text}
        />
      )
    default:
      return null
  }
}

export const taskButton = StyleSheet.create({
  box: { width: pt(140), height: pt(80) },
  text: { fontSize: pt(26), lineHeight: pt(40), letterSpacing: pt(-0.47) },
})

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: pt(88),
    marginTop: pt(24),
    marginHorizontal: pt(32),
  },
  reward: { flexDirection: 'row', alignItems: 'center', gap: pt(6) },
  amount: {
    ...FONTS.SFProText700,
    fontSize: pt(48),
    lineHeight: pt(60),
    letterSpacing: pt(-0.8),
    color: COLORS.weightBlack,
  },
})
