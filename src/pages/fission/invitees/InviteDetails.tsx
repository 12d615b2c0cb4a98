import { StyleSheet, Text, View } from 'react-native'
import { setReceiveAllReward } from '@/actions/fission/claims'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { SurprisedFace } from '@/components/pictures/SurprisedFace'
import { Vector } from '@/components/pictures/Vector'
import { LoadingDots } from '@/components/waiting/LoadingDots'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { fissionEvent } from '@/pages/fission/fissionEvent'
import { Coin } from '@/pages/fission/pictures/Coin'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { REWRAD_STATUS } from '@/types/referralCodes'

/** Heads the list of the creators whom an inviter has brought. */
export function InviteDetails() {
  const isEmpty = useAppSelector(state => state.fission.apprenticeTaskListInfo.length === 0)
  // Its end, which is in view, asks again for a first page that failed.
  const hasMore = useAppSelector(state => state.fission.apprenticeTaskListInfoHasMore)
  return (
    <View style={styles.frame}>
      <View style={styles.row}>
        <Text accessibilityRole="header" style={styles.title}>
          INVITEE DETAILS:
        </Text>
        {!isEmpty && <ClaimAll />}
      </View>
      {isEmpty && (
        <View style={styles.empty}>
          {hasMore ? (
            <LoadingDots />
          ) : (
            <>
              <Text style={styles.emptyText}>THIS IS EMPTY.</Text>
              <Vector icon={SurprisedFace} size={pt(40)} color={COLORS.gray14} />
            </>
          )}
        </View>
      )}
    </View>
  )
}

function ClaimAll() {
  const dispatch = useAppDispatch()
  const canClaim = useAppSelector(state => state.fission.hasRewardClaim)
  const claim = () => {
    void dispatch(setReceiveAllReward(REWRAD_STATUS.ONGOING))
    trackClick(dispatch, fissionEvent('inviterpage', 'invitee_details_click_claimall'))
  }
  return (
    <DefaultButton disabled={!canClaim} onPress={claim} style={[styles.claim, !canClaim && styles.off]}>
      <Coin size={pt(28)} isGrey={!canClaim} />
      <Text style={[styles.claimText, !canClaim && styles.offText]}>Claim all</Text>
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  frame: { marginTop: pt(52), paddingHorizontal: pt(32) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: pt(62) },
  title: { ...FONTS.SFProText600, fontSize: pt(32), lineHeight: pt(40), color: COLORS.weightBlack },
  empty: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: pt(12), height: pt(280) },
  emptyText: { ...FONTS.SFProText400, fontSize: pt(28), lineHeight: pt(36), color: COLORS.gray14 },
  claim: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: pt(8),
    width: pt(162),
    height: pt(62),
    borderRadius: pt(8),
    backgroundColor: COLORS.weightBlack,
  },
  claimText: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: pt(32), color: COLORS.white },
  off: { backgroundColor: '#E4E4E4' },
  offText: { color: COLORS.gray14 },
})
