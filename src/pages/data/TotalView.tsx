import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { FittingText } from '@/platform/views/FittingText'
import { setChartDataType } from '@/store/dataCoreMetricsSlice'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { formatNum, toThousands } from './figures'

const CARDS = [
  { figure: 'impressions', title: 'Impressions' },
  { figure: 'clicks', title: 'Clicks' },
  { figure: 'orders', title: 'Orders' },
  { figure: 'commissions', title: 'Commissions' },
] as const

/** The totals; a tap draws one of them. */
export function TotalView() {
  const dispatch = useAppDispatch()
  const total = useAppSelector(state => state.dataCoreMetricsSlice.metricsData.total)
  const drawn = useAppSelector(state => state.dataCoreMetricsSlice.chartDataType)
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel="Drawn figure" style={styles.cards}>
      {CARDS.map(({ figure, title }) => {
        const isDrawn = figure === drawn
        return (
          <DefaultButton
            key={figure}
            accessibilityRole="radio"
            aria-checked={isDrawn}
            style={[styles.card, isDrawn && styles.drawn]}
            onPress={() => dispatch(setChartDataType(figure))}
          >
            <Text style={[styles.title, isDrawn && styles.light]}>{title}</Text>
            <FittingText style={[styles.value, isDrawn && styles.light]}>
              {figure === 'commissions' ? toThousands(total?.commissions) : formatNum(total?.[figure])}
            </FittingText>
          </DefaultButton>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: pt(14),
    marginTop: pt(50),
    paddingHorizontal: pt(24),
  },
  card: {
    width: '49%',
    gap: pt(8),
    paddingHorizontal: pt(24),
    paddingVertical: pt(22),
    borderRadius: pt(12),
    backgroundColor: COLORS.gray13,
  },
  drawn: { backgroundColor: COLORS.black2 },
  title: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: pt(34), color: COLORS.gray14 },
  value: { ...FONTS.SFProText700, fontSize: pt(36), lineHeight: pt(46), color: COLORS.weightBlack },
  light: { color: COLORS.white },
})
