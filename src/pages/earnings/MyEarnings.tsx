import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { getBillSummary } from '@/actions/earnings/billSummary'
import { earningsFigures } from '@/actions/earnings/earningsFigures'
import { getCurrentActivityAid } from '@/actions/fission/fission'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { FittingText } from '@/platform/views/FittingText'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { formatAmount } from '@/utils/money'
import { FigureBlock, FigureRow } from './FigureBlock'
import { HelpDialog, type HelpTopic } from './HelpDialog'
import { PaymentAccount } from './PaymentAccount'

/** Everything that a creator has earned, and the ways into its lists. */
export function MyEarnings() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const summary = useAppSelector(state => state.home.billSummaryData)
  const [help, setHelp] = useState<{ isOpen: boolean; topic: HelpTopic }>({ isOpen: false, topic: 'states' })
  const figures = earningsFigures(summary)

  useEffect(() => {
    void dispatch(getBillSummary({ isHome: false }))
    void dispatch(getCurrentActivityAid())
  }, [dispatch])

  return (
    <View style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <PaymentAccount />
        <View style={styles.lifetime}>
          <Text style={styles.lifetimeTitle}>LIFETIME EARNINGS</Text>
          <FittingText style={styles.lifetimeAmount}>${formatAmount(figures.lifetime)}</FittingText>
        </View>
        <FigureBlock title="Order Earnings" onHelp={() => setHelp({ isOpen: true, topic: 'states' })}>
          <FigureRow
            label="Confirmed"
            amount={figures.confirmed}
            onPress={() => navigation.navigate('ConfirmedEarnings')}
          />
          <FigureRow label="Pending" amount={figures.pending} onPress={() => navigation.navigate('PendingEarnings')} />
          <FigureRow label="Failed" amount={figures.failed} onPress={() => navigation.navigate('FailedEarnings')} />
        </FigureBlock>
        <FigureBlock title="Event Rewards">
          <FigureRow
            label="Rewards"
            amount={figures.rewards}
            onPress={() => navigation.navigate('DiscipleRewardsList')}
          />
        </FigureBlock>
        <FigureBlock title="Billing Details" onPress={() => navigation.navigate('BillingDetails')}>
          <FigureRow label="Approved" amount={figures.approved} />
          <FigureRow label="Balance" amount={figures.balance} />
          <FigureRow
            label="Redeemed"
            amount={figures.redeemed}
            onHelp={() => setHelp({ isOpen: true, topic: 'payout' })}
          />
        </FigureBlock>
      </ScrollView>
      <HelpDialog {...help} onClose={() => setHelp({ ...help, isOpen: false })} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { paddingHorizontal: pt(32), paddingBottom: pt(60) },
  lifetime: { paddingVertical: pt(32), borderBottomWidth: pt(8), borderColor: COLORS.gray8 },
  lifetimeTitle: {
    ...FONTS.SFProText400,
    fontSize: pt(24),
    lineHeight: pt(34),
    color: COLORS.gray14,
  },
  lifetimeAmount: { ...FONTS.SFProText700, fontSize: pt(72), lineHeight: pt(92), color: COLORS.weightBlack },
})
