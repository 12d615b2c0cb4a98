import { LinearGradient } from 'expo-linear-gradient'
import CircleCheck from 'lucide-react-native/icons/circle-check'
import CircleX from 'lucide-react-native/icons/circle-x'
import Hourglass from 'lucide-react-native/icons/hourglass'
import Wallet from 'lucide-react-native/icons/wallet'
import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import type { TransactionList } from '@/actions/earnings/transactions'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { FittingText } from '@/platform/views/FittingText'
import type { Cents } from '@/types/common'
import { formatAmount } from '@/utils/money'

const LOOKS = {
  pendingEarnings: { icon: Hourglass, colors: ['#7A4B00', '#B07409'] },
  confirmedEarnings: { icon: CircleCheck, colors: ['#0A4F35', '#128055'] },
  failedEarnings: { icon: CircleX, colors: ['#5B1B2A', '#A33A4C'] },
  billingDetails: { icon: Wallet, colors: ['#1E1F20', '#4A4F8C'] },
} as const

interface EarningsBannerProps {
  list: TransactionList
  label: string
  amount: Cents
}

export const EarningsBanner = memo(function EarningsBanner({ list, label, amount }: EarningsBannerProps) {
  const { icon, colors } = LOOKS[list]
  return (
    <LinearGradient colors={colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.banner}>
      <View style={styles.icon}>
        <Vector icon={icon} size={pt(220)} color="rgba(255,255,255,0.16)" />
      </View>
      <Text style={styles.label}>{label.toUpperCase()}</Text>
      <FittingText style={styles.amount}>${formatAmount(amount)}</FittingText>
    </LinearGradient>
  )
})

const styles = StyleSheet.create({
  banner: {
    width: pt(700),
    height: pt(200),
    alignSelf: 'center',
    marginTop: pt(24),
    paddingTop: pt(28),
    paddingHorizontal: pt(35),
    borderRadius: pt(16),
    overflow: 'hidden',
  },
  icon: { position: 'absolute', right: pt(-24), top: pt(24) },
  label: {
    ...FONTS.SFProText300,
    fontSize: pt(24),
    lineHeight: pt(36),
    color: COLORS.white,
  },
  amount: { ...FONTS.SFProText700, fontSize: pt(64), lineHeight: pt(80), color: COLORS.white },
})
