import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { Retailer } from '@/types/product'
import { formatTime, rateText, rateTitle } from '@/utils/retailerTerms'

/** What a retailer pays at most, and since when. */
export function RateBlock({ retailer }: { retailer: Partial<Retailer> }) {
  const time = formatTime(retailer)
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.name}>
        {retailer.brandName}
      </Text>
      <View style={styles.line}>
        <Text style={styles.label}>{rateTitle(retailer)}</Text>
        <Text style={styles.label}>
          Up to <Text style={styles.rate}>{rateText(retailer)}</Text>
        </Text>
      </View>
      <View style={styles.rule} />
      {time !== '' && <Text style={styles.time}>Updated {time}</Text>}
    </View>
  )
}

const styles = StyleSheet.create({
  block: {
    alignSelf: 'stretch',
    gap: pt(16),
    padding: pt(32),
    borderRadius: pt(8),
    backgroundColor: COLORS.gary2,
  },
  name: { ...FONTS.SFProText700, fontSize: pt(48), lineHeight: pt(58), color: COLORS.weightBlack },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'space-between' },
  label: { ...FONTS.SFProText400, fontSize: pt(28), color: COLORS.weightBlack },
  rate: { ...FONTS.SFProText700, fontSize: pt(60), lineHeight: pt(72) },
  rule: { height: pt(2), backgroundColor: COLORS.weightBlack },
  time: { ...FONTS.SFProText400, alignSelf: 'flex-end', fontSize: pt(22), color: COLORS.gray14 },
})
