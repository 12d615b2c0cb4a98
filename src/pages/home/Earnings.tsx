import { useNavigation } from '@react-navigation/native'
import { StyleSheet, Text, View } from 'react-native'
import { earningsFigures } from '@/actions/earnings/earningsFigures'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { lazyPart } from '@/components/screens/lazyPart'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { compactDollars } from '@/utils/money'
import { CardTitle, cardBox } from './HomeCard'
import { useStepUp } from './useStepUp'

const Growth = lazyPart(() => import('./Growth').then(m => m.Growth))

/** Lifetime earnings; what the last day's orders brought steps in a moment after the start. */
export function Earnings({ isStart }: { isStart: boolean }) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const summary = useAppSelector(state => state.home.billSummaryData)
  const lastDay = useAppSelector(state => state.home.newBillSummaryData)
  const { lifetime, ordersWithPending: orders, rewardsWithPending: rewards } = earningsFigures(summary)
  const newOrders = earningsFigures(lastDay).ordersWithPending
  const shownOrders = useStepUp(orders, newOrders, isStart)

  const openEarnings = () => {
    trackClick(dispatch, {
      eventName: 'earnings_lifetimeearnings_home_click',
      spmCurr: 'vavorudi.home.earnings.lifetimeearnings',
      eventData: {
        lifetime_earnings: compactDollars(lifetime),
        order_earnings: compactDollars(orders),
        order_earnings_up: compactDollars(newOrders),
        rewards: compactDollars(rewards),
      },
    })
    navigation.navigate('Earnings')
  }

  return (
    <>
      <DefaultButton onPress={openEarnings}>
        <CardTitle text="Lifetime Earnings" hasArrow />
      </DefaultButton>
      <View style={styles.card}>
        <Text style={styles.lifetime}>${compactDollars(lifetime)}</Text>
        <View style={styles.halves}>
          <View style={styles.half}>
            <Text style={styles.label}>Order earnings:</Text>
            <Text style={styles.figure}>${compactDollars(shownOrders)}</Text>
            {newOrders !== 0 && <Growth cents={newOrders} orders={orders} isStart={isStart} />}
          </View>
          <View style={[styles.half, styles.divided]}>
            <Text style={styles.label}>Rewards:</Text>
            <Text style={styles.figure}>${compactDollars(rewards)}</Text>
          </View>
        </View>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  card: { ...cardBox, padding: pt(32) },
  lifetime: { ...FONTS.SFProText700, fontSize: pt(64), lineHeight: pt(76), color: COLORS.black2 },
  halves: { flexDirection: 'row', marginTop: pt(28) },
  half: { flex: 1 },
  divided: { paddingLeft: pt(24), borderLeftWidth: 1, borderColor: COLORS.gray5 },
  label: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: pt(34), color: COLORS.gray14 },
  figure: { ...FONTS.SFProText600, fontSize: pt(32), lineHeight: pt(44), color: COLORS.black2 },
})
