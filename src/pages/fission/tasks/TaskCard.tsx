import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { ReferralTask } from '@/types/referral'
import { TASK_STATUS } from '@/types/referralCodes'
import { TitleStrip } from './TitleStrip'

const LABELS: Record<number, { color: string; text: string }> = {
  [TASK_STATUS.Undone]: { color: '#EAE7FF', text: 'To be started' },
  [TASK_STATUS.InProgress]: { color: '#FEF6CB', text: 'Ongoing' },
}

interface TaskCardProps {
  data: Pick<ReferralTask, 'title' | 'status'>
  hideStatusArea?: boolean
  children: ReactNode
}

/** The frame of a task, with how far it is in its corner. */
export function TaskCard({ data: { title, status }, hideStatusArea, children }: TaskCardProps) {
  const label = hideStatusArea ? undefined : LABELS[status]
  return (
    <View style={styles.card}>
      <TitleStrip title={title} style={styles.title} />
      {children}
      {label && <Text style={[styles.label, { backgroundColor: label.color }]}>{label.text}</Text>}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    marginTop: pt(20),
    marginHorizontal: pt(32),
    paddingBottom: pt(40),
    borderRadius: pt(12),
    overflow: 'hidden',
    backgroundColor: COLORS.white,
  },
  title: { alignSelf: 'flex-start', minWidth: pt(476), maxWidth: '100%', marginTop: pt(24), paddingLeft: pt(32) },
  label: {
    ...FONTS.SFProText400,
    position: 'absolute',
    top: 0,
    right: 0,
    height: pt(52),
    paddingHorizontal: pt(20),
    borderBottomLeftRadius: pt(12),
    fontSize: pt(20),
    lineHeight: pt(52),
    color: COLORS.weightBlack,
  },
})
