import PartyPopper from 'lucide-react-native/icons/party-popper'
import { useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Overlay } from '@/components/overlays/Overlay'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { playSound } from '@/platform/media/playSound'
import { useSpoken } from '@/platform/screenReader/spoken'
import { useAppSelector } from '@/store/rootStore'
import { balanceAt } from './balanceAt'
import { Coin } from './pictures/Coin'

const TICK = 40

/** Congratulates on a reward, with the balance counting up beside it. */
export function RewardsToast() {
  const { showToast, showSlide } = useAppSelector(state => state.fission.showRewards)
  const increaseReward = useAppSelector(state => state.fission.increaseReward)
  const lastRewards = useAppSelector(state => state.fission.lastRewards)
  if (!showToast) return null
  return (
    <Overlay level="toast">
      <View style={styles.layer}>
        {showSlide && (
          <Balance key={`${lastRewards} ${increaseReward}`} from={lastRewards} by={Number(increaseReward)} />
        )}
        <Congratulation increaseReward={increaseReward} />
      </View>
    </Overlay>
  )
}

function Congratulation({ increaseReward }: { increaseReward: string }) {
  useEffect(() => playSound(require('@/assets/sounds/rewards.mp3')), [])
  useSpoken(`Congratulations! You just earned $${increaseReward}!`)
  return (
    <View role="alert" style={styles.box}>
      <View style={styles.title}>
        <Vector icon={PartyPopper} size={pt(40)} color={COLORS.white} />
        <Text style={styles.text}>Congratulations!</Text>
      </View>
      <Text style={styles.text}>
        You just earned <Text style={styles.reward}>${increaseReward}!</Text>
      </Text>
    </View>
  )
}

function Balance({ from, by }: { from: number; by: number }) {
  const [tick, setTick] = useState(-1)
  useEffect(() => {
    const timer = setInterval(() => setTick(last => last + 1), TICK)
    return () => clearInterval(timer)
  }, [])
  return (
    <View style={styles.balance}>
      <Coin size={pt(48)} />
      {tick >= 0 && <Text style={styles.figure}>{balanceAt(tick, from, by)}</Text>}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  box: {
    width: pt(540),
    minHeight: pt(128),
    justifyContent: 'center',
    alignItems: 'center',
    gap: pt(8),
    borderRadius: pt(8),
    backgroundColor: 'rgba(0, 0, 0, 0.85)',
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: pt(10) },
  text: { ...FONTS.SFProText300, fontSize: pt(26), lineHeight: pt(36), color: COLORS.white },
  reward: { ...FONTS.SFProText700, fontSize: pt(28) },
  balance: {
    position: 'absolute',
    left: 0,
    top: pt(236),
    flexDirection: 'row',
    alignItems: 'center',
    gap: pt(10),
    minWidth: pt(140),
    height: pt(80),
    paddingLeft: pt(24),
    paddingRight: pt(28),
    borderTopRightRadius: pt(40),
    borderBottomRightRadius: pt(40),
    backgroundColor: 'rgba(0, 0, 0, 0.85)',
  },
  figure: {
    ...FONTS.SFProText700,
    fontSize: pt(44),
    lineHeight: pt(56),
    fontVariant: ['tabular-nums'],
    color: COLORS.white,
  },
})
