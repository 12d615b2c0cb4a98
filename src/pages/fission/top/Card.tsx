import { LinearGradient } from 'expo-linear-gradient'
import Info from 'lucide-react-native/icons/info'
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { WithFace } from '@/pages/fission/pictures/WithFace'
import { FittingText } from '@/platform/views/FittingText'
import { useAppSelector } from '@/store/rootStore'
import { RUNTIME_STATUS } from '@/types/referralCodes'
import { EarlyEndSheet } from './EarlyEndSheet'
import { ExpiredActivityReward } from './ExpiredActivityReward'
import { Figure } from './Figure'

const INVITATION = 'Invite and help your fellow creators to join KELPA, and earn cash rewards for each referral!'

/** What the creator has earned so far, and until when the campaign runs. */
export function Card() {
  const isRunning = useAppSelector(state => state.fission.runtimeStatus === RUNTIME_STATUS.RUNNING)
  const { master, masterInfo, apprenticeInfo } = useAppSelector(state => state.fission.fissionInfo)
  return (
    <View style={styles.column}>
      <View style={styles.card}>
        <LinearGradient colors={['#333', '#000', '#000']} style={styles.band}>
          <Figure kind="rewards" value={master ? masterInfo?.cashRewards : apprenticeInfo?.cashRewards} />
          {master && (
            <>
              <View style={styles.divider} />
              <Figure kind="new" value={masterInfo?.inviteCount} />
            </>
          )}
        </LinearGradient>
        {isRunning && master && (
          <Text style={styles.invitation}>
            <WithFace text={INVITATION} size={pt(32)} />
          </Text>
        )}
        {isRunning && <Dates />}
      </View>
      <ExpiredActivityReward />
    </View>
  )
}

function Dates() {
  const { startTime = '', endTime = '', endDetailTime = '' } = useAppSelector(state => state.fission.fissionDesc)
  const { isEarly, title, content } = useAppSelector(state => state.fission.earlyTermination)
  const [isOpen, setOpen] = useState(false)
  if (!endTime) return null
  return (
    <View style={styles.dates}>
      <Text style={styles.label}>Effective date：</Text>
      <FittingText style={styles.span}>
        {startTime} - {endTime}
      </FittingText>
      <View style={styles.closing}>
        <Text style={styles.closingText}>This event will close at {endDetailTime} Pacific Time.</Text>
        {isEarly && (
          <IconButton
            accessibilityLabel="Why it ends early"
            type="image"
            source={Info}
            onPress={() => setOpen(true)}
            style={styles.info}
          />
        )}
      </View>
      <EarlyEndSheet isOpen={isOpen} onClose={() => setOpen(false)} title={title} content={content} />
    </View>
  )
}

const styles = StyleSheet.create({
  column: { width: pt(686), marginTop: pt(364), alignSelf: 'center', gap: pt(20) },
  card: { borderRadius: pt(12), overflow: 'hidden', backgroundColor: COLORS.white },
  band: { flexDirection: 'row', alignItems: 'center', height: pt(246) },
  divider: { width: 1, height: pt(174), backgroundColor: COLORS.white },
  invitation: {
    ...FONTS.SFProText400,
    marginHorizontal: pt(32),
    paddingVertical: pt(28),
    borderBottomWidth: 1,
    borderColor: COLORS.gray6,
    fontSize: pt(26),
    lineHeight: pt(36),
    textAlign: 'center',
    color: COLORS.weightBlack,
  },
  dates: { alignItems: 'center', paddingVertical: pt(28), paddingHorizontal: pt(12) },
  label: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: pt(34), color: COLORS.gray14 },
  span: {
    ...FONTS.SFProText700,
    marginVertical: pt(12),
    fontSize: pt(40),
    lineHeight: pt(52),
    color: COLORS.weightBlack,
  },
  closing: { flexDirection: 'row', alignItems: 'center', gap: pt(8) },
  closingText: {
    ...FONTS.SFProText300,
    flexShrink: 1,
    fontSize: pt(22),
    lineHeight: pt(32),
    textAlign: 'center',
    color: COLORS.gray14,
  },
  info: { width: pt(40), height: pt(40) },
})
