import { StyleSheet, Text, View } from 'react-native'
import { setReceiveAllReward } from '@/actions/fission/claims'
import { TextButton } from '@/components/buttons/TextButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { fissionEvent } from '@/pages/fission/fissionEvent'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { REWRAD_STATUS } from '@/types/referralCodes'

/** What is left to claim of earlier campaigns, if anything. */
export function ExpiredActivityReward() {
  const dispatch = useAppDispatch()
  const { hasReward, reward } = useAppSelector(state => state.fission.expiredActivityReward)
  if (!hasReward) return null

  const claim = () => {
    void dispatch(setReceiveAllReward(REWRAD_STATUS.EXPIRED))
    trackClick(dispatch, fissionEvent('inviterpage', 'unclaimed_rewards_click_claim'))
  }

  return (
    <View style={styles.box}>
      <Text style={styles.text}>Unclaimed rewards from previous events.</Text>
      <View style={styles.row}>
        <Text style={styles.reward}>${reward}</Text>
        <TextButton title="Claim" color="black" onPress={claim} style={styles.claim} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { padding: pt(24), borderRadius: pt(12), backgroundColor: COLORS.white },
  text: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: pt(34), color: COLORS.weightBlack },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: pt(8) },
  reward: { ...FONTS.SFProText700, fontSize: pt(40), lineHeight: pt(52), color: COLORS.weightBlack },
  claim: { width: pt(116), height: pt(50) },
})
