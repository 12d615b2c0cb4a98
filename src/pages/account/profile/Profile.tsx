import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native'
import { logOut } from '@/actions/account/logOut'
import { TextButton } from '@/components/buttons/TextButton'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { useUserReload } from '@/components/screens/useUserReload'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { showModal } from '@/core/messages/showModal'
import { openTab } from '@/core/openTab'
import { trackClick, trackPageExposure } from '@/core/tracking/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { AccountModule } from './AccountModule'
import { AccountSection } from './AccountSection'
import { ConnectModule } from './ConnectModule'
import { EarningsModule } from './EarningsModule'
import { PasswordModule } from './PasswordModule'
import { ProfileModule } from './ProfileModule'
import { useVersionEvent } from './useVersionEvent'

/** My Account. */
export function Profile() {
  const moveOn = useMoveOn()
  const dispatch = useAppDispatch()
  const isAppleAccount = useAppSelector(state => state.userInfo.userInfoData.data?.channel === 'AppAppleChannel')
  const versionEvent = useVersionEvent()
  useUserReload()
  const wasVersionSeen = useRef(false)

  useFocusEffect(
    useCallback(
      () => () => {
        wasVersionSeen.current = false
      },
      [],
    ),
  )

  const scroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (wasVersionSeen.current || nativeEvent.contentOffset.y <= 40) return
    wasVersionSeen.current = true
    trackPageExposure(dispatch, versionEvent('expo'))
  }

  const logout = () => {
    trackClick(dispatch, { eventName: 'log_out_click', spmCurr: 'vavorudi.psn.log_out' })
    showModal({
      desc: 'Are you sure you want to log out?',
      okText: 'Log out',
      onOk: () => void logOut(moveOn, screen => openTab(screen, 'Home')),
    })
  }

  return (
    <View style={styles.page}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={scroll}
        contentContainerStyle={styles.column}
      >
        <AccountSection title="Profile">
          <ProfileModule />
        </AccountSection>
        <AccountSection title="Earnings">
          <EarningsModule />
        </AccountSection>
        <AccountSection title="Connections">
          <ConnectModule />
        </AccountSection>
        {!isAppleAccount && (
          <AccountSection title="Password">
            <PasswordModule />
          </AccountSection>
        )}
        <AccountSection title="More">
          <AccountModule />
        </AccountSection>
        <View style={styles.lastRow}>
          <TextButton
            title="Log out"
            color="light"
            onPress={logout}
            style={styles.logout}
            textStyle={styles.logoutText}
          />
        </View>
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.accountBack },
  column: { gap: pt(80), paddingTop: pt(40), paddingHorizontal: pt(32), paddingBottom: pt(80) },
  lastRow: { marginTop: pt(-16) },
  logout: { width: pt(686), height: pt(88), borderRadius: 0, backgroundColor: 'transparent' },
  logoutText: { ...FONTS.SFProText500, fontSize: pt(28) },
})
