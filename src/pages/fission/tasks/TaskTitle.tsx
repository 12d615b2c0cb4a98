import { StyleSheet } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { MarkedWords } from './MarkedWords'

/** What a task is about. */
export const TaskTitle = ({ data }: { data?: string }) => (
  <MarkedWords text={data} style={taskTexts.body} boldStyle={FONTS.SFProText600} />
)

export const taskTexts = StyleSheet.create({
  body: {
    ...FONTS.SFProText400,
    marginTop: pt(36),
    marginHorizontal: pt(32),
    fontSize: pt(26),
    lineHeight: pt(34),
    color: COLORS.weightBlack,
  },
})
