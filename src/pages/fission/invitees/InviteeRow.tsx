import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { setReceiveReward } from '@/actions/fission/claims'
import { TextButton } from '@/components/buttons/TextButton'
import { Image } from '@/components/pictures/Image'
import { checkEmptyImg2 } from '@/core/checkEmptyImg2'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { fissionEvent, GROUP_NAMES } from '@/pages/fission/fissionEvent'
import { ClaimedMark } from '@/pages/fission/pictures/ClaimedMark'
import { Coin } from '@/pages/fission/pictures/Coin'
import { spokenAlone } from '@/platform/screenReader/spoken'
import { useAppDispatch } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { Invitee } from '@/types/referral'
import { isTaskDone, TASK_STATUS } from '@/types/referralCodes'

type Task = Invitee['taskList'][number]

/** A creator who was invited, and what they have to do for the reward. */
export const InviteeRow = memo(({ data }: { data: Invitee }) => {
  const { icon, username, creatorCid } = data.apprenticeInfo
  return (
    <View style={styles.invitee}>
      <View style={styles.head}>
        <Image source={{ uri: checkEmptyImg2(icon) }} resizeMode="cover" style={styles.avatar} />
        <View style={styles.names}>
          <Text numberOfLines={1} style={styles.name}>
            {username}
          </Text>
          <Text style={styles.date}>{data.fillInviteCodeTime}</Text>
        </View>
      </View>
      <View style={styles.tasks}>
        {data.taskList.map((task, index) => (
          <TaskLines key={task.taskRecordID || index} task={task} creatorCid={creatorCid} />
        ))}
      </View>
    </View>
  )
})

const TaskLines = ({ task, creatorCid }: { task: Task; creatorCid: Id }) => (
  <View>
    <View style={styles.line}>
      <Text style={styles.title}>{task.title}</Text>
      <Coin size={pt(28)} />
      <Text style={styles.reward}>+{task.reward}</Text>
      <View style={styles.status}>
        <Status task={task} creatorCid={creatorCid} />
      </View>
    </View>
    {task.subtask?.map(({ title, status }) => {
      const isDone = isTaskDone(status)
      return (
        <View key={title} style={styles.part}>
          <View
            {...spokenAlone}
            role="img"
            aria-label={isDone ? 'Done' : 'Not done yet'}
            style={[styles.mark, isDone && styles.done]}
          />
          <Text style={[styles.partTitle, isDone && styles.donePart]}>{title}</Text>
        </View>
      )
    })}
  </View>
)

function Status({ task, creatorCid }: { task: Task; creatorCid: Id }) {
  const dispatch = useAppDispatch()
  const claim = () => {
    const { taskRecordID, reward, specialColumn } = task
    void dispatch(setReceiveReward({ taskRecordID, reward }))
    const eventData = { new_user_program_type: GROUP_NAMES[specialColumn] ?? '', new_user_creatorid: creatorCid }
    trackClick(dispatch, fissionEvent('inviterpage', 'invitee_details_click_claim', eventData))
  }
  switch (task.status) {
    case TASK_STATUS.Undone:
      return <Text style={styles.statusText}>To be started</Text>
    case TASK_STATUS.InProgress:
      return <Text style={[styles.statusText, styles.ongoing]}>Ongoing</Text>
    case TASK_STATUS.Completed:
      return <TextButton title="Claim" color="black" onPress={claim} style={styles.claim} />
    case TASK_STATUS.Claimed:
      return <ClaimedMark style={styles.claimed} />
    default:
      return null
  }
}

const styles = StyleSheet.create({
  invitee: { marginTop: pt(36), paddingHorizontal: pt(32) },
  head: { flexDirection: 'row', alignItems: 'center', gap: pt(16) },
  avatar: { width: pt(76), height: pt(76), borderRadius: pt(38) },
  names: { flex: 1 },
  name: { ...FONTS.SFProText500, fontSize: pt(28), lineHeight: pt(36), color: COLORS.weightBlack },
  date: { ...FONTS.SFProText300, fontSize: pt(24), lineHeight: pt(32), color: COLORS.gray14 },
  tasks: { gap: pt(52), marginTop: pt(20), padding: pt(24), borderRadius: pt(12), backgroundColor: COLORS.white },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: pt(60) },
  title: {
    ...FONTS.SFProText500,
    flex: 1,
    marginRight: pt(12),
    fontSize: pt(26),
    lineHeight: pt(34),
    color: COLORS.weightBlack,
  },
  reward: {
    ...FONTS.SFProText600,
    marginLeft: pt(6),
    fontSize: pt(26),
    lineHeight: pt(34),
    color: COLORS.weightBlack,
  },
  status: { width: pt(156), alignItems: 'flex-end' },
  statusText: { ...FONTS.SFProText400, fontSize: pt(22), lineHeight: pt(32), color: COLORS.gray14 },
  ongoing: { color: '#8F5A00' },
  claim: { width: pt(116), height: pt(50) },
  claimed: { width: pt(132), height: pt(60) },
  part: { flexDirection: 'row', alignItems: 'center', gap: pt(14), marginTop: pt(16) },
  mark: {
    width: pt(24),
    height: pt(24),
    borderWidth: 1,
    borderColor: COLORS.weightBlack,
    borderRadius: pt(12),
  },
  done: { borderColor: COLORS.green, backgroundColor: COLORS.green },
  partTitle: { ...FONTS.SFProText400, flex: 1, fontSize: pt(24), lineHeight: pt(32), color: COLORS.gray14 },
  donePart: { color: COLORS.weightBlack },
})
