import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Image } from '@/components/pictures/Image'
import { checkEmptyImg2 } from '@/core/checkEmptyImg2'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { JournalEntry } from '@/types/referral'
import { TASK_STATUS } from '@/types/referralCodes'

const STATES: Record<number, { title: string; color: string }> = {
  [TASK_STATUS.Completed]: { title: 'Successful', color: '#17703A' },
  [TASK_STATUS.InProgress]: { title: 'Ongoing', color: '#8F5A00' },
  [TASK_STATUS.Claimed]: { title: 'Claimed', color: '#1F66BD' },
}

/** A reward: who brought it, for what, and whether it was paid. */
export const RewardRow = memo(
  ({ data: { creatorInfo, taskName, reward, createTime, status } }: { data: JournalEntry }) => {
    const state = STATES[status]
    return (
      <View style={styles.row}>
        <View style={styles.head}>
          <Image source={{ uri: checkEmptyImg2(creatorInfo.icon) }} resizeMode="cover" style={styles.avatar} />
          <Text numberOfLines={1} style={[styles.strong, styles.name]}>
            {creatorInfo.username}
          </Text>
          <View style={styles.right}>
            <Text style={styles.date}>{createTime}</Text>
            <Text style={styles.strong}>{reward ? `+${reward}` : '--'}</Text>
          </View>
        </View>
        <View style={styles.task}>
          <Text style={styles.taskName}>{taskName}</Text>
          {state && <Text style={[styles.state, { color: state.color }]}>{state.title}</Text>}
        </View>
      </View>
    )
  },
)

const styles = StyleSheet.create({
  row: { paddingHorizontal: pt(32), paddingVertical: pt(40) },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: pt(24) },
  avatar: { width: pt(76), height: pt(76), borderRadius: pt(38), marginRight: pt(16) },
  strong: { ...FONTS.SFProText500, fontSize: pt(28), lineHeight: pt(36), color: COLORS.weightBlack },
  name: { flex: 1, marginRight: pt(16) },
  right: { alignItems: 'flex-end' },
  date: { ...FONTS.SFProText300, fontSize: pt(24), lineHeight: pt(32), color: COLORS.gray14 },
  task: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: pt(20),
    borderRadius: pt(8),
    backgroundColor: COLORS.gary2,
  },
  taskName: {
    ...FONTS.SFProText400,
    flexShrink: 1,
    maxWidth: pt(504),
    fontSize: pt(26),
    lineHeight: pt(34),
    color: COLORS.weightBlack,
  },
  state: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: pt(32) },
})
