import { LinearGradient } from 'expo-linear-gradient'
import CircleCheck from 'lucide-react-native/icons/circle-check'
import { StyleSheet, Text, View } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { useAppSelector } from '@/store/rootStore'
import type { PopId } from '@/types/activityPop'
import { getSpecialColumn } from '@/utils/trafficSources'
import { BigGift } from './BigGift'
import { ClosePop } from './ClosePop'
import { bioProgram, congratulation, invitation, retailersProgram } from './cardForms'
import { MoneyCoins } from './MoneyCoins'
import { panel } from './panel'

interface CardPopProps {
  id: PopId | ''
  goToNext: () => void
  closePop: () => void
}

/** What the programme pays: as an invitation, as a congratulation, or for one of its two ways. */
export function CardPop({ id, goToNext, closePop }: CardPopProps) {
  const rewards = useAppSelector(state => state.activityPop.rewards)
  const isForBio = useAppSelector(state => getSpecialColumn(state.activityPop.currentSourceFrom.title))
  const { ground, Description, ClosingLine, program, button } = formOf(id, isForBio)

  return (
    <View style={styles.card}>
      <LinearGradient colors={ground} style={styles.ground} />
      <Text accessibilityRole="header" style={styles.amount}>
        $<Text style={styles.total}>{rewards.totalReward}</Text>
      </Text>
      <Text style={styles.forWhom}>FOR NEW USER</Text>
      <Description {...rewards} />
      <ClosingLine {...rewards} />
      <Reward title="Sign Up" amount={rewards.signUpReward} isDone={id !== 'firstInvite'} />
      <Reward title={program} amount={rewards.programReward} />
      <Reward title="First Order" amount={rewards.firstOrderReward} />
      <TextButton title={button} color="black" onPress={goToNext} style={panel.button} textStyle={panel.buttonText} />
      <View style={styles.decoration}>{id === 'goPlatformPop' ? <BigGift /> : <MoneyCoins />}</View>
      <ClosePop left="38%" onPress={closePop} />
    </View>
  )
}

function formOf(id: PopId | '', isForBio: boolean) {
  if (id === 'firstInvite') return invitation
  if (id === 'completeSignUp') return congratulation
  return isForBio ? bioProgram : retailersProgram
}

const Reward = ({ title, amount, isDone }: { title: string; amount: string; isDone?: boolean }) => (
  <View style={styles.reward}>
    <Text style={styles.rewardTitle}>{title}</Text>
    {isDone && <Vector icon={CircleCheck} size={pt(32)} color={COLORS.weightBlack} />}
    <Text style={styles.rewardAmount}>${amount}</Text>
  </View>
)

const text = { color: COLORS.weightBlack }
const money = { ...FONTS.Futura500, ...text, fontWeight: 'bold' } as const

const styles = StyleSheet.create({
  card: { width: pt(686), paddingHorizontal: pt(53), paddingVertical: pt(48) },
  ground: { ...StyleSheet.absoluteFill, borderRadius: pt(28) },
  amount: { ...money, fontSize: pt(48), lineHeight: pt(92) },
  total: { fontSize: pt(80) },
  forWhom: { ...FONTS.Futura500, ...text, fontSize: pt(44), lineHeight: pt(56) },
  reward: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pt(12),
    paddingVertical: pt(18),
    borderBottomWidth: pt(4),
    borderColor: COLORS.weightBlack,
  },
  rewardTitle: { ...FONTS.SFProText500, ...text, flexShrink: 1, fontSize: pt(28), lineHeight: pt(38) },
  rewardAmount: { ...money, marginLeft: 'auto', fontSize: pt(40), lineHeight: pt(48) },
  decoration: { position: 'absolute', top: pt(-40), right: pt(-8), pointerEvents: 'none' },
})
