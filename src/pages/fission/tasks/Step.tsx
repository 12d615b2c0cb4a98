import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { ReferralStep } from '@/types/referral'
import { getproductOrClickFormat } from '@/utils/money'
import { StepLinks } from './StepLinks'

/** One step of a task, and how far the creator is with it. */
export const Step = ({ data: { title, desc, current, total, important, links } }: { data: ReferralStep }) => (
  <View style={styles.step}>
    <View style={styles.row}>
      <View style={styles.bullet} />
      <Text style={styles.title}>{title}</Text>
      {total > 0 && (
        <Text style={styles.count}>
          ({getproductOrClickFormat(current)}/{getproductOrClickFormat(total)}){important && '*'}
        </Text>
      )}
    </View>
    {desc !== '' && <Text style={styles.desc}>{desc}</Text>}
    {!!links?.data.length && <StepLinks data={links} />}
  </View>
)

const styles = StyleSheet.create({
  step: { marginTop: pt(28), marginHorizontal: pt(32) },
  row: { flexDirection: 'row' },
  bullet: {
    width: pt(14),
    height: pt(14),
    marginTop: pt(10),
    marginLeft: pt(6),
    marginRight: pt(20),
    borderRadius: pt(7),
    backgroundColor: COLORS.purple2,
  },
  title: { ...FONTS.SFProText400, flex: 1, fontSize: pt(26), lineHeight: pt(34), color: COLORS.weightBlack },
  count: {
    ...FONTS.SFProText600,
    marginLeft: pt(8),
    fontSize: pt(24),
    lineHeight: pt(34),
    color: COLORS.weightBlack,
  },
  desc: {
    ...FONTS.SFProText300,
    marginTop: pt(6),
    marginLeft: pt(40),
    fontSize: pt(24),
    lineHeight: pt(32),
    color: COLORS.gray14,
  },
})
