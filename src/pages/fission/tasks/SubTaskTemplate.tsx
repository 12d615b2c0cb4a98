import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { placed } from '@/pages/fission/placed'
import type { ReferralTask } from '@/types/referral'
import { taskSteps } from '@/utils/answers/referral'
import { ActionBar } from './ActionBar'
import { MarkedWords } from './MarkedWords'
import { Step } from './Step'
import { TaskCard } from './TaskCard'
import { taskTexts } from './TaskTitle'

/** Several tasks about the same thing. */
export const SubTaskTemplate = memo(({ data }: { data: ReferralTask }) => (
  <TaskCard data={data}>
    {data.subtask?.map((task, index) => (
      <View key={task.taskRecordID || index} style={index > 0 && styles.further}>
        <SubTask data={task} />
      </View>
    ))}
  </TaskCard>
))

function SubTask({ data }: { data: ReferralTask }) {
  const { headDesc, step, bottomDesc } = data.args
  return (
    <>
      {!!headDesc && <Text style={[taskTexts.body, styles.head]}>{headDesc}</Text>}
      {placed(taskSteps(step)).map(({ key, item }) => (
        <Step key={key} data={item} />
      ))}
      {!!bottomDesc && (
        <View style={styles.note}>
          <MarkedWords text={bottomDesc} style={styles.noteText} boldStyle={FONTS.SFProText700} />
        </View>
      )}
      <ActionBar data={data} />
    </>
  )
}

const styles = StyleSheet.create({
  further: { marginTop: pt(40), borderTopWidth: 1, borderColor: COLORS.gray5 },
  head: { letterSpacing: pt(-0.8), color: COLORS.gray14 },
  note: {
    marginTop: pt(24),
    marginHorizontal: pt(32),
    paddingHorizontal: pt(20),
    paddingVertical: pt(16),
    borderRadius: pt(8),
    backgroundColor: COLORS.gary2,
  },
  noteText: { ...FONTS.SFProText300, fontSize: pt(24), lineHeight: pt(30), color: COLORS.gray14 },
})
