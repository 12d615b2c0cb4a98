import { useNavigation } from '@react-navigation/native'
import ReceiptText from 'lucide-react-native/icons/receipt-text'
import UserPlus from 'lucide-react-native/icons/user-plus'
import { StyleSheet, Text, View } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { fissionEvent } from '@/pages/fission/fissionEvent'
import { Coin } from '@/pages/fission/pictures/Coin'
import { FittingText } from '@/platform/views/FittingText'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'

interface FigureProps {
  /** What was earned, or how many creators were brought. */
  kind: 'rewards' | 'new'
  value?: string | number
}

export function Figure({ kind, value }: FigureProps) {
  const isMoney = kind === 'rewards'
  const shown = Number(value) === 0 ? 0 : (value ?? 0)
  return (
    <View style={styles.cell}>
      {isMoney && <Details />}
      <View style={styles.title}>
        {isMoney ? <Coin size={pt(32)} /> : <Vector icon={UserPlus} size={pt(32)} color={COLORS.white} />}
        <Text style={styles.titleText}>{isMoney ? 'Rewards' : 'Successful Referrals'}</Text>
      </View>
      <FittingText style={styles.value}>
        {isMoney && '$'}
        {shown}
      </FittingText>
    </View>
  )
}

/** The way to the journal of all rewards. */
function Details() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const isInviter = useAppSelector(state => state.fission.fissionInfo.master)

  const open = () => {
    const event = isInviter
      ? fissionEvent('inviterpage', 'reward_details_click')
      : fissionEvent('inviteepage', 'click_reward_details')
    trackClick(dispatch, event)
    navigation.navigate('DiscipleRewardsList')
  }

  return (
    <IconButton
      accessibilityLabel="Reward Details"
      type="image"
      source={ReceiptText}
      color={COLORS.white}
      onPress={open}
      style={styles.details}
    />
  )
}

const styles = StyleSheet.create({
  cell: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center', paddingHorizontal: pt(16) },
  details: {
    position: 'absolute',
    top: pt(20),
    right: pt(20),
    width: pt(40),
    height: pt(40),
    backgroundColor: 'transparent',
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: pt(8) },
  titleText: { ...FONTS.SFProText400, fontSize: pt(26), lineHeight: pt(36), color: COLORS.white },
  value: { ...FONTS.SFProText700, marginTop: pt(12), fontSize: pt(64), lineHeight: pt(80), color: COLORS.white },
})
